import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { shouldPostMediaToSocials } from '@/core/actions/tools';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { SavedMedia } from '@/device/types';
import { addDownloadedMediaToPost } from '@/features/media-library';
import { MAX_CONTENT_WIDTH, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, FormScreen, Strip, Touchable, useColumn, type RouteProps } from '@/kit';
import { openInGallery } from '../galleryAccess';
import { handleRating } from '../handleRating';
import { PostButton } from '../PostButton';
import { Media } from './Media';

/** What a download has just saved. */
export function DownloadedMediaScreen({ navigation, route }: RouteProps<'DownloadedMediaScreen'>) {
  const { media } = route.params;
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);

  useEffect(() => void handleRating(), []);

  async function post() {
    if (!isSignedIn) {
      dispatch(shouldPostMediaToSocials(media));
      navigation.navigate('SignInScreen');
    } else if (await dispatch(addDownloadedMediaToPost(media, () => navigation.isFocused()))) {
      navigation.navigate('NewPostNavigation');
    }
  }

  const footer = (
    <>
      <Button
        buttonType="tertiary"
        icon="images"
        title={AppStrings.TOOLS_OPEN_IN_GALLERY}
        onPress={() => openInGallery(media[0])}
      />
      <PostButton onPress={post} />
    </>
  );

  return (
    <FormScreen footer={footer}>
      <MediaListContainer media={media} />
    </FormScreen>
  );
}

function MediaListContainer({ media }: { media: SavedMedia[] }) {
  const width = Math.min(useColumn().width, MAX_CONTENT_WIDTH);
  const side = media.length === 1 ? width - 2 * spacing.xl : width * 0.6;
  return (
    <Strip style={sharedStyles.edgeToEdge} contentContainerStyle={styles.tiles}>
      {media.map(saved => (
        <Touchable
          key={saved.node.image.uri}
          aria-label={saved.node.image.filename}
          onPress={() => openInGallery(saved)}
        >
          <Media media={saved} side={side} />
        </Touchable>
      ))}
    </Strip>
  );
}

const styles = StyleSheet.create({
  tiles: { paddingHorizontal: spacing.xl, gap: spacing.md },
});
