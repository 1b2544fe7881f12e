import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, useTheme } from '@/foundation/theme';
import { Picture } from './Picture';

interface Props {
  picture: string | null | undefined;
  /** In design points. */
  size: number;
}

/** A small square picture beside a text that says what it is of. Screen readers skip it. */
export function Thumbnail({ picture, size }: Props) {
  const colors = useTheme();
  const side = normalize(size);
  const frame = { width: side, height: side, borderRadius: side / 4, backgroundColor: colors.highlight };
  return (
    <View aria-hidden style={[styles.frame, frame]}>
      {picture ? (
        <Picture
          source={picture}
          recyclingKey={picture}
          alt=""
          draggable={false}
          radius={frame.borderRadius}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Icon name="image" size={size / 2} color="placeholder" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
