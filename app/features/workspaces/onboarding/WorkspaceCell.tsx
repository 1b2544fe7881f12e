import type { ReactNode } from 'react';
import { View } from 'react-native';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { Text, Touchable, type PressHandler } from '@/kit';

interface Props {
  name: string;
  /** Stands for a workspace that doesn't exist yet. */
  isNew?: boolean;
  onPress: PressHandler;
  children: ReactNode;
}

/** A third of a row in the chooser's grid. */
export function WorkspaceCell({ name, isNew, onPress, children }: Props) {
  const styles = useStyles();
  return (
    <Touchable aria-label={name} onPress={onPress} style={styles.cell}>
      <View style={[styles.tile, isNew ? styles.vacant : styles.taken]}>{children}</View>
      <Text variant="tags" color={isNew ? 'link' : 'text'} align="center" numberOfLines={isNew ? undefined : 1}>
        {name}
      </Text>
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  cell: { width: '33.3%', padding: spacing.xs, gap: spacing.sm, borderRadius: radii.xl },
  tile: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radii.xl },
  taken: { borderWidth: 1, borderColor: colors.border, backgroundColor: colors.surface },
  vacant: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: colors.borderStrong },
}));
