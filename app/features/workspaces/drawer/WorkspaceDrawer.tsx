import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Workspace } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { normalize, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '@/kit';
import { switchWorkspace } from '../actions';
import { useWorkspaceChoice } from '../useWorkspaceChoice';
import { WorkspaceItem } from './WorkspaceItem';

/** Leaves most of the tile above in sight. Does nothing if a reload has replaced the record meanwhile. */
const scrollTo = (list: FlatList<Workspace> | null, item: Workspace | undefined) =>
  item && list?.scrollToItem({ item, viewOffset: normalize(80), animated: false });

/** The drawer's column of workspaces. */
export function WorkspaceDrawer({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const workspaces = useAppSelector(state => state.workspaces.workspaces);
  const currentId = useAppSelector(state => state.auth.workspaceId);
  // From the store: the drawer may have been closed and opened again since the choice.
  const enteringId = useAppSelector(state => state.workspaces.enteringId);
  const { choose } = useWorkspaceChoice(async workspaceId => {
    if (await dispatch(switchWorkspace(workspaceId))) onClose();
  });

  // Among dozens of workspaces, the current one would often be out of sight.
  const list = useRef<FlatList<Workspace>>(null);
  const place = workspaces?.findIndex(({ id }) => sameId(id, currentId)) ?? -1;
  const [current] = useState(workspaces?.[place]);
  useEffect(() => scrollTo(list.current, current), [current]);

  return (
    <View style={[styles.column, { paddingTop: insets.top }]}>
      <IconButton icon="x" label={translate(AppStrings.APP_CLOSE)} onPress={onClose} style={styles.close} />
      <FlatList
        ref={list}
        role="radiogroup"
        aria-label={translate(AppStrings.WORKSPACES_SELECT_WORKSPACE)}
        data={workspaces}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <WorkspaceItem
            workspace={item}
            isCurrent={sameId(item.id, currentId)}
            isPending={sameId(item.id, enteringId)}
            onChoose={choose}
          />
        )}
        initialNumToRender={place + 10}
        // Scrolling fails while the tiles above the current one are still being measured.
        onScrollToIndexFailed={() => requestAnimationFrame(() => scrollTo(list.current, current))}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  column: {
    width: normalize(138),
    backgroundColor: colors.surface,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  close: { alignSelf: 'center', marginVertical: spacing.xxs },
  tiles: { paddingHorizontal: spacing.xs, paddingBottom: spacing.sm },
}));
