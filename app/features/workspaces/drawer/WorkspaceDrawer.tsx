import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/hooks';
import type { Id, Workspace } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { normalize, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '@/kit';
import { useWorkspaceChoice } from '../useWorkspaceChoice';
import { WorkspaceItem } from './WorkspaceItem';

interface Props {
  onClose: () => void;
  onSwitch: (workspaceId: Id) => Promise<void>;
}

/** Scrolls to a tile so that two others stay above it. */
const atTile = (index: number) => ({ index, viewOffset: normalize(200), animated: false });

/** The drawer's column of workspaces. */
export function WorkspaceDrawer({ onClose, onSwitch }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const workspaces = useAppSelector(state => state.workspaces.workspaces);
  const currentId = useAppSelector(state => state.auth.workspaceId);
  const { pendingId, choose } = useWorkspaceChoice(onSwitch);

  // Among dozens of workspaces, the current one would often be out of sight.
  const list = useRef<FlatList<Workspace>>(null);
  const [current] = useState(() => workspaces?.findIndex(({ id }) => sameId(id, currentId)) ?? -1);
  useEffect(() => {
    if (current > 0) list.current?.scrollToIndex(atTile(current));
  }, [current]);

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
            isPending={item.id === pendingId}
            onChoose={choose}
          />
        )}
        initialNumToRender={current + 10}
        // Scrolling fails while the tiles above the current one are still being measured.
        onScrollToIndexFailed={({ index }) => requestAnimationFrame(() => list.current?.scrollToIndex(atTile(index)))}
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
