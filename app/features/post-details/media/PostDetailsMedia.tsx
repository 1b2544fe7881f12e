import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { MeasuredPost, Media, Network, Post } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { navigate, Strip } from '@/kit';
import { PhotoMedia } from '@/kit/media';
import { isVertical } from './isVertical';
import { LinkMedia } from './LinkMedia';
import { VideoMedia } from './VideoMedia';

interface PicturedPost
  extends Pick<Post, 'type' | 'media' | 'link' | 'sublinks' | 'featured_media'>, Pick<MeasuredPost, 'id'> {
  account?: { provider?: Network };
  details?: { type?: string | null };
}

interface Props {
  post: PicturedPost;
  /** Photos show their alternative text, for copying. */
  isReminder?: boolean;
  style?: StyleProp<ViewStyle>;
}

const openViewer = (media: Media[], initialMediaIndex: number) =>
  navigate('MediaCollectionScreen', { media, initialMediaIndex });

/** A post's photos, video or link cards, within the usual margins of a screen. Draws nothing if it has none. */
export function PostDetailsMedia({ post, isReminder, style }: Props) {
  const content = contentOf(post, isReminder);
  return content ? <View style={[styles.container, style]}>{content}</View> : null;
}

function contentOf(post: PicturedPost, isReminder: boolean | undefined) {
  const provider = post.account?.provider;
  const layout = { provider, isVertical: isVertical(provider, post.details?.type) };
  const media = post.media ?? [];
  const [first] = media;
  const tile = (item: Media) => <PhotoMedia {...layout} media={item} onPress={() => openViewer([item], 0)} />;

  switch (post.type) {
    case 'photo':
      return (
        first && (
          <Strip style={sharedStyles.edgeToEdge} contentContainerStyle={styles.tiles}>
            {media.map((item, index) => (
              <PhotoMedia
                key={index}
                {...layout}
                media={item}
                {...(media.length > 1 && {
                  aspectRatio: 1,
                  place: { currentPage: index + 1, totalPages: media.length },
                })}
                shouldShowTags
                isReminder={isReminder}
                onPress={() => openViewer(media, index)}
              />
            ))}
          </Strip>
        )
      );
    case 'gif':
      return first && tile(first);
    case 'article':
      return post.featured_media && tile({ id: post.id, type: 'photo', ...post.featured_media });
    case 'video':
      return first && <VideoMedia key={first.path} {...layout} media={first} />;
    case 'link':
      return post.link && <LinkMedia link={post.link} />;
    case 'carousel':
      return post.sublinks?.map((link, index) => <LinkMedia key={index} link={link} />);
    default:
      return undefined;
  }
}

const styles = StyleSheet.create({
  container: { gap: spacing.md },
  tiles: { paddingHorizontal: spacing.xl },
});
