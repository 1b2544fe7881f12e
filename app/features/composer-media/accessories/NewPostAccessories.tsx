import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import type { IconName } from '@/foundation/icons';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ActionSheet, PopUp, Strip, Touchable, useOverlay } from '@/kit';
import { loadDragging } from '@/kit/reorder';
import { PollsActionSheet } from '../poll/PollsActionSheet';
import { AccessoryItem, chipTarget } from './AccessoryItem';
import { accessoryState, shownAccessories, type AccessoryId } from './accessoryRules';
import { AddMedia } from './AddMedia';
import { BrandedContent } from './BrandedContent';
import { FbBackgroundOptions } from './FbBackgroundOptions';
import { LanguageChip } from './LanguageChip';
import { XCommunitiesModal } from './XCommunitiesModal';

type EditorId = Exclude<AccessoryId, 'languages'>;

const looks: Record<EditorId, { title: TextKey; icon: IconName }> = {
  polls: { title: AppStrings.NEW_POST_POLL, icon: 'chartBar' },
  backgrounds: { title: AppStrings.NEW_POST_BACKGROUND, icon: 'palette' },
  branded_content: { title: AppStrings.NEW_POST_TAG_BRAND, icon: 'handshake' },
  x_communities: { title: AppStrings.NEW_POST_COMMUNITY, icon: 'users' },
};

/** The chips that open what the edited version can carry besides its text. */
export function NewPostAccessories() {
  const { translate } = useTranslation();
  const provider = useAppSelector(state => state.newPost.customizingProvider);
  const shown = useAppSelector(state => shownAccessories(state.newPost), shallowEqual);
  const editor = useOverlay<EditorId>();
  // An editor writes into the edited version, so it closes when its chip goes: a share can replace the post meanwhile.
  if (editor.isVisible && !shown.some(id => id === editor.value)) editor.hide();
  const isOpen = (id: EditorId) => editor.isVisible && editor.value === id;

  // A browser loads the code for dragging over the network. Without this, the first medium would wait for it.
  useEffect(() => {
    if (isBrowser) void loadDragging();
  }, []);

  const open = async (id: EditorId) => {
    if (id === 'polls') await loadDragging();
    editor.open(id);
  };

  return (
    <>
      <Strip contentContainerStyle={styles.row}>
        <AddMedia isOnEditor />
        {shown.map(id =>
          id === 'languages' ? (
            <LanguageChip key={provider} />
          ) : (
            <EditorChip key={id} id={id} onPress={() => open(id)} />
          ),
        )}
      </Strip>
      <ActionSheet
        isVisible={isOpen('polls')}
        title={translate(AppStrings.NEW_POST_POLL)}
        hasOwnScroll
        onHide={editor.hide}
      >
        <PollsActionSheet onClose={editor.hide} />
      </ActionSheet>
      <PopUp isVisible={isOpen('backgrounds')} title={translate(AppStrings.NEW_POST_CHOOSE_BACKGROUND)} hasOwnScroll>
        <FbBackgroundOptions onClose={editor.hide} />
      </PopUp>
      <PopUp isVisible={isOpen('branded_content')} title={translate(AppStrings.NEW_POST_BRANDED_CONTENT)}>
        <BrandedContent onClose={editor.hide} />
      </PopUp>
      <PopUp isVisible={isOpen('x_communities')} title={translate(AppStrings.NEW_POST_POST_TO_A_COMMUNITY)}>
        <XCommunitiesModal onClose={editor.hide} />
      </PopUp>
    </>
  );
}

function EditorChip({ id, onPress }: { id: EditorId; onPress: () => Promise<void> }) {
  const { disabled, selected } = useAppSelector(state => accessoryState(state.newPost, id), shallowEqual);
  return (
    <Touchable isInUse={selected} disabled={disabled} onPress={onPress} style={chipTarget}>
      <AccessoryItem {...looks[id]} selected={selected} isDisabled={disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: spacing.xl, paddingTop: spacing.xs, gap: spacing.sm },
});
