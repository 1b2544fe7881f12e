import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/core/hooks';
import type { Media as MediaRecord, VersionMedia } from '@/foundation/records';
import { isUploading } from '@/foundation/rules/mediaItems';
import { radii, sharedStyles, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, CornerButton, IconButton, Indicator, Picture, Touchable, useOverlay } from '@/kit';
import { FullScreenVideo } from '@/kit/media';
import { TileMarks } from './TileMarks';
import { TileOptions } from './TileOptions';
import { pictureOf, tileRights, type TilePlace } from './tileRules';
import { smallTileSize, tileSize } from './tileSize';
import { UploadingTile } from './UploadingTile';

interface Props extends TilePlace {
  media: VersionMedia;
  /** Its place in the list. */
  index?: number;
  isVertical?: boolean;
  /** Called when a photo or a GIF is pressed. Without it, the options open. A video plays. */
  onMediaPress?: () => void;
  onMediaRemove: (media: MediaRecord) => void;
  /** Gets the alternative text, which is otherwise stored in the post. */
  customAltTextSave?: (text: string, media: MediaRecord) => void;
}

/** One medium of a post or a comment, from the start of its upload on. */
export function Media(props: Props) {
  const { media, index = 0, isVertical, onMediaPress, onMediaRemove, customAltTextSave, ...place } = props;
  const { translate } = useTranslation();
  const rights = useAppSelector(state => tileRights(state.newPost, place), shallowEqual);
  const sheet = useOverlay();
  const player = useOverlay();
  const name = translate(AppStrings.NEW_POST_MEDIUM_NUMBER, { number: index + 1 });
  const optionsName = translate(AppStrings.APP_OPTIONS_OF_NAME, { name });
  const shown = media.caption ? `${name}, ${media.caption}` : name;

  if (isUploading(media)) {
    if (place.isComment) return <Indicator size={20} style={styles.smallPlace} />;
    return <UploadingTile upload={media.uploadInfo} name={name} isVertical={isVertical} />;
  }

  const picture = pictureOf(media, rights);
  const options = (
    <TileOptions {...{ media, index, place, rights, sheet, onMediaRemove, customAltTextSave }} label={optionsName} />
  );
  const isVideo = media.type === 'video';
  const video = isVideo && <FullScreenVideo url={media.path} visible={player.isVisible} onDismiss={player.hide} />;

  // Too small for a button in its corner: pressing a photo opens its options, and a video has a button beside it.
  if (place.isComment) {
    return (
      <View style={styles.row}>
        <Touchable
          aria-label={
            isVideo
              ? translate(AppStrings.POST_DETAILS_PLAY_VIDEO)
              : translate(AppStrings.APP_OPTIONS_OF_NAME, { name: shown })
          }
          onPress={() => (isVideo ? player : sheet).open()}
          style={styles.smallPlace}
        >
          <Card flush kind="quiet" style={styles.small}>
            <Picture source={picture} radius={radii.sm} draggable={false} style={sharedStyles.fill} />
            {isVideo && <TileMarks media={media} place={place} />}
          </Card>
        </Touchable>
        {isVideo && <IconButton icon="ellipsis" color="textMuted" label={optionsName} onPress={() => sheet.open()} />}
        {options}
        {video}
      </View>
    );
  }

  const size = tileSize(isVertical);
  return (
    <>
      <Card flush kind="quiet" style={size}>
        <Touchable
          aria-label={shown}
          onPress={() => (isVideo ? player.open() : (onMediaPress ?? sheet.open)())}
          style={sharedStyles.fill}
        >
          <Picture
            source={picture}
            fittedInto={isVertical && place.provider !== 'pinterest' ? size.width / size.height : undefined}
            draggable={false}
            style={sharedStyles.fill}
          />
        </Touchable>
        <TileMarks media={media} place={place} />
        {!rights.isLocked && <CornerButton icon="ellipsis" label={optionsName} onPress={() => sheet.open()} />}
      </Card>
      {options}
      {video}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  smallPlace: { width: TAP_TARGET, height: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
  small: { ...smallTileSize, borderRadius: radii.sm },
});
