import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Post, PostType } from '@/foundation/records';
import { mediaThumbnailUri } from '@/foundation/rules/thumbnails';
import { normalize, radii, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Picture, Text } from '@/kit';
import { postCount } from './cellName';

/** Cells don't grow with the system's font size, so their texts may hardly grow either. */
export const CELL_FONT_SCALE = 1.1;

const withoutPicture: readonly PostType[] = ['status', 'article', 'poll'];

/** The posts of a day or an hour: the first one's picture, or else their number. */
export function CalendarPostsView({ posts }: { posts: readonly Post[] }) {
  const styles = useStyles();
  const { translate } = useTranslation();
  const [first] = posts;
  const picture = first && !withoutPicture.includes(first.type) ? mediaThumbnailUri(first) : undefined;
  // Pictures are the most expensive part of a cell, so they are drawn after the rest of the month.
  const isPictureDue = useDeferredValue(picture, '') === picture;
  const [number, word] = postCount(translate, posts.length);
  const more = posts.length > 1 ? translate(AppStrings.CALENDAR_MORE, { posts: posts.length - 1 }) : '';

  return (
    <View style={styles.summary}>
      <View style={styles.tile}>
        {picture ? (
          isPictureDue && (
            <Picture
              source={picture}
              recyclingKey={picture}
              alt=""
              radius={radii.md}
              draggable={false}
              style={StyleSheet.absoluteFill}
            />
          )
        ) : (
          <Text variant="button" color="textMuted" maxFontSizeMultiplier={CELL_FONT_SCALE}>
            {number}
          </Text>
        )}
      </View>
      <Text variant="socialNames" numberOfLines={1} maxFontSizeMultiplier={CELL_FONT_SCALE} style={styles.note}>
        {picture ? more : word}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  summary: { alignSelf: 'stretch', alignItems: 'center', gap: normalize(2) },
  tile: {
    width: normalize(30),
    height: normalize(30),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: normalize(9),
    backgroundColor: colors.highlight,
  },
  // Keeps its height without a text, so that the tiles of a row line up.
  note: { minHeight: normalize(14) },
}));
