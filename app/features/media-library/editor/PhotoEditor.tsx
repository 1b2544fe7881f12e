import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { firstError, succeeded, type ResultOf } from '@/core/request';
import { sendFor } from '@/core/whichWorkspace';
import { ImageEditor } from '@/device/imageEditor/ImageEditor';
import { getEditedVersion, newPostUseMedia, uploadDataUri, urlToDataUri } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { Media, VersionMedia } from '@/foundation/records';
import { isSameItem } from '@/foundation/rules/mediaItems';
import { spacing, themedStyles, useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator, Text, type RouteProps } from '@/kit';
import { DarkScreen } from '../DarkScreen';
import { editorSettings } from './settings';

/** The photo may have moved since `index` was read: an upload before it can fail, or turn into a PDF's pages. */
const replacePhoto =
  (photo: Media, index: number, edited: Media): AppThunk =>
  (dispatch, getState) => {
    const { media = [] } = getEditedVersion(getState());
    const isPhoto = (item?: VersionMedia) => item !== undefined && isSameItem(item, photo);
    dispatch(newPostUseMedia([edited], isPhoto(media[index]) ? index : media.findIndex(isPhoto)));
  };

/** Edits one photo of the post and replaces it. The service converts the photo for the editor, and back again. */
export function PhotoEditor({ route, navigation }: RouteProps<'PhotoEditorScreen'>) {
  const { media, index } = route.params;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [image, setImage] = useState<string>();
  const [phase, setPhase] = useState<'opening' | 'editing' | 'saving'>('opening');
  const title = media.type === 'video' ? AppStrings.NEW_POST_VIDEO_EDITOR : AppStrings.NEW_POST_PHOTO_EDITOR;

  function giveUp(message = translate(AppStrings.APP_REQUEST_FAILED)) {
    if (!navigation.isFocused()) return;
    showError(message);
    navigation.goBack();
  }

  const takeImage = useEffectEvent((result: ResultOf<ReturnType<typeof urlToDataUri>>) => {
    if (succeeded(result) && result.payload.data.data) setImage(result.payload.data.data);
    else giveUp(firstError(result));
  });
  const address = media.path || (media.thumbnail ?? '');
  useEffect(
    () => void dispatch(sendFor('composer', urlToDataUri(address))).then(result => takeImage(result)),
    [dispatch, address],
  );

  async function uploadBase64(dest: string | undefined) {
    const result = dest ? await dispatch(sendFor('composer', uploadDataUri(dest))) : undefined;
    // Closed, the editor changes nothing. Beneath a screen that a notification has opened, it waits for another "Done".
    if (!navigation.isFocused()) return setPhase('editing');
    if (!succeeded(result) || !result.payload.data.path) {
      if (!dest || result) showError(firstError(result));
      return setPhase('editing');
    }
    dispatch(replacePhoto(media, index, result.payload.data));
    navigation.goBack();
  }

  return (
    <DarkScreen title={title} ground="neutral1000" onClose={navigation.goBack}>
      {/* The editor stays beneath the loading view, so that a failed upload loses no edit. */}
      {image ? (
        <ImageEditor
          title={translate(title)}
          image={image}
          settings={editorSettings(colors)}
          isLocked={phase === 'saving'}
          onShown={() => setPhase('editing')}
          onBroken={() => giveUp()}
          onProcessStart={() => setPhase('saving')}
          onProcess={dest => void uploadBase64(dest)}
        />
      ) : null}
      {phase !== 'editing' && (
        <View style={styles.loading}>
          <Text variant="body" color="onScrim" align="center">
            {translate(AppStrings.NEW_POST_LOADING_MEDIA_EDITOR)}
          </Text>
          <Indicator />
        </View>
      )}
    </DarkScreen>
  );
}

const useStyles = themedStyles(colors => ({
  loading: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    gap: spacing.xl,
    padding: spacing.xxl,
    backgroundColor: colors.neutral1000,
  },
}));
