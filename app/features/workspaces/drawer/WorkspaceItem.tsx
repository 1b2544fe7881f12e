import { View } from 'react-native';
import type { Id, Workspace } from '@/foundation/records';
import { FONT_SEMI_BOLD, normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { Text, Touchable } from '@/kit';
import { WorkspacePicture } from '../WorkspacePicture';

interface Props {
  workspace: Workspace;
  isCurrent: boolean;
  isPending: boolean;
  onChoose: (workspaceId: Id) => Promise<void>;
}

export function WorkspaceItem({ workspace, isCurrent, isPending, onChoose }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      role="radio"
      aria-label={workspace.name}
      aria-checked={isCurrent}
      feedback={isCurrent ? 'none' : 'highlight'}
      onPress={isCurrent ? undefined : () => onChoose(workspace.id)}
      style={styles.tile}
    >
      <View style={[styles.frame, isCurrent && styles.current]}>
        <WorkspacePicture workspace={workspace} isPending={isPending} size={52} shape="square" />
      </View>
      <Text
        variant="caption"
        numberOfLines={2}
        color={isCurrent ? 'text' : 'textMuted'}
        style={[styles.name, isCurrent && FONT_SEMI_BOLD]}
      >
        {workspace.name}
      </Text>
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  tile: {
    alignItems: 'center',
    gap: spacing.xxs,
    padding: spacing.xs,
    paddingBottom: spacing.sm,
    borderRadius: radii.lg,
  },
  frame: {
    padding: spacing.xxs,
    borderWidth: normalize(4),
    borderRadius: normalize(21),
    borderColor: colors.transparent,
  },
  current: { borderColor: colors.secondary },
  name: { alignSelf: 'stretch', textAlign: 'center' },
}));
