import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/device/image';
import { Icon } from '@/foundation/icons';
import { FONT_SEMI_BOLD, normalize, useTheme, type PaletteKey } from '@/foundation/theme';
import { Text } from '../base/Text';

const tints: PaletteKey[] = ['blue100', 'platform100', 'green100', 'yellow100', 'red100'];

/** The same name always gets the same tint. */
const tintOf = (name: string) => tints[Array.from(name).reduce((sum, c) => sum + c.charCodeAt(0), 0) % tints.length];

/** Of the first two words, without an "@" or an emoji in front of them. */
const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .flatMap(word => /[\p{L}\p{N}]/u.exec(word)?.[0] ?? [])
    .slice(0, 2)
    .join('')
    .toUpperCase();

export interface AvatarProps {
  /** Its initials stand in for a picture that is missing, broken or still on its way. */
  name: string | null | undefined;
  picture?: string | null;
  /** In design points. */
  size?: number;
  /** People and accounts are round, workspaces square. */
  shape?: 'round' | 'square';
  /** Leaves out the initials, which would stick out from behind what lies over the avatar. */
  isCovered?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Screen readers skip it: the name stands beside it, or on the control around it. */
export function Avatar({ name, picture, size = 40, shape = 'round', isCovered, style }: AvatarProps) {
  const colors = useTheme();
  // The address of the picture that has loaded, since a list reuses the same row for another one.
  const [loaded, setLoaded] = useState<string>();
  const isShown = Boolean(picture) && loaded === picture;
  const isBare = isShown || isCovered;

  const side = normalize(size);
  const initials = initialsOf(name ?? '');
  const tint = (initials && !isShown && tintOf(name ?? '')) || 'border';
  const frame = { width: side, height: side, borderRadius: side / (shape === 'round' ? 2 : 3.5) };

  return (
    <View aria-hidden style={[styles.avatar, frame, { backgroundColor: colors[tint] }, style]}>
      {!isBare && !initials && (
        <Icon name={shape === 'round' ? 'user' : 'briefcase'} size={size / 2} color="textMuted" />
      )}
      {!isBare && initials !== '' && (
        <Text
          color="labelTextColor"
          allowFontScaling={false}
          selectable={false}
          style={[FONT_SEMI_BOLD, { fontSize: side * 0.38, lineHeight: side * 0.5 }]}
        >
          {initials}
        </Text>
      )}
      {picture ? (
        <Image
          source={picture}
          recyclingKey={picture}
          alt=""
          draggable={false}
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(picture)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
