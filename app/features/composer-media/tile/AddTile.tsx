import { StyleSheet } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, useTheme } from '@/foundation/theme';
import { Card, Indicator } from '@/kit';
import { smallTileSize, tileSize } from './tileSize';

interface Props {
  isVertical?: boolean;
  /** As small as a comment's tile. */
  isComment?: boolean;
  isLoading?: boolean;
}

/** The empty place of a tile: the content of a `FilePicker`. */
export function AddTile({ isVertical, isComment, isLoading }: Props) {
  const { borderStrong } = useTheme();
  const size = isComment ? 16 : 26;
  return (
    <Card
      flush
      kind="outlined"
      style={[isComment ? styles.small : tileSize(isVertical), styles.tile, { borderColor: borderStrong }]}
    >
      {isLoading ? <Indicator size={size} /> : <Icon name="plus" size={size} color="textMuted" />}
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { borderStyle: 'dashed', alignItems: 'center', justifyContent: 'center' },
  small: { ...smallTileSize, borderRadius: radii.sm },
});
