import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Zoom } from '@/device/zoom';
import type { Media, Provider } from '@/foundation/records';
import { normalize, radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { Badge } from '../labels/Badge';
import { useColumn } from '../layout/useColumn';
import { AltTextLine } from './AltTextLine';
import { Picture } from './Picture';
import { TagMarker } from './TagMarker';

const TILE_WIDTH = normalize(200);
const UPRIGHT = 9 / 16;
/** The shares of the screen that a picture in the viewer may take. */
const IN_VIEWER = { width: 0.8, height: 0.65 };
/**
 * In the viewer a picture is decoded at this multiple of its size, so that it stays sharp when zoomed. Decoded whole, a
 * photo of 48 megapixels takes 190 MB, and Android ends an app that draws more than 100.
 */
const SHARPNESS = 3;

interface PhotoMediaProps {
  /** A video shows its first frame. */
  media: Partial<Media> | null | undefined;
  /** The position among the pictures beside it. It is part of the name of a picture without an alternative text. */
  place?: { currentPage: number; totalPages: number };
  onPress?: PressHandler;
  disabledPress?: boolean;
  /** Width by height, in place of the picture's own. */
  aspectRatio?: number;
  /** Upright as a story, whatever the picture's shape. */
  isVertical?: boolean;
  /** Pinterest fills an upright tile; the others fit the picture into it. */
  provider?: Provider;
  shouldShowTags?: boolean;
  /** Shows the alternative text, for copying. */
  isReminder?: boolean;
  /** As a page of the viewer. */
  fromCollectionScreen?: boolean;
  /** As wide as its parent. */
  fromTaggingScreen?: boolean;
  /** So that a pager can stand still during a pinch. */
  onZoomChange?: (isZooming: boolean) => void;
  /** Margins, or another width. */
  style?: StyleProp<ViewStyle>;
}

/** A picture that follows a pinch and springs back. By default it is a tile for a row that scrolls. */
export function PhotoMedia(props: PhotoMediaProps) {
  const { media, onPress, isVertical, isReminder, fromCollectionScreen, fromTaggingScreen, onZoomChange } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const column = useColumn();
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const [loaded, setLoaded] = useState<{ uri?: string; ratio?: number }>({});

  const frame = media?.thumbnails?.[0];
  const uri = frame?.real ?? frame?.small ?? media?.path;
  const ownRatio = (loaded.uri === uri ? loaded.ratio : undefined) ?? ratioOf(media) ?? 1;
  const ratio = isVertical ? UPRIGHT : props.aspectRatio || ownRatio;

  const viewerWidth = Math.min(column.width * IN_VIEWER.width, column.height * IN_VIEWER.height * ratio);
  const width = fromCollectionScreen ? viewerWidth : (measuredWidth ?? (fromTaggingScreen ? column.width : TILE_WIDTH));
  const place = props.place && translate(AppStrings.PLACEHOLDERS_PAGER, props.place);
  const name = media?.caption || [translate(AppStrings.CALENDAR_PHOTO), place].filter(Boolean).join(' ');
  const isPressable = onPress !== undefined && !props.disabledPress;
  const Frame = isPressable ? Touchable : View;

  const inViewer = { width: column.width * IN_VIEWER.width, alignSelf: 'center' } as const;
  const height = width / ratio;
  const sharpness = fromCollectionScreen ? SHARPNESS : 1;
  return (
    <View style={[fromCollectionScreen ? inViewer : fromTaggingScreen ? styles.wide : styles.tile, props.style]}>
      <Frame
        {...(isPressable && { onPress, feedback: 'none', 'aria-label': name })}
        // The zoom needs a picture of a known size.
        onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width || undefined)}
        style={fromCollectionScreen ? [styles.unclipped, { width }] : [styles.clipped, isVertical && styles.black]}
      >
        <Zoom onPinchStart={() => onZoomChange?.(true)} onPinchEnd={() => onZoomChange?.(false)}>
          <View style={{ width, height }}>
            <View
              style={{
                width: width * sharpness,
                height: height * sharpness,
                transform: [{ scale: 1 / sharpness }],
                transformOrigin: 'top left',
              }}
            >
              <Picture
                source={uri}
                recyclingKey={uri}
                alt={isPressable ? '' : name}
                fittedInto={isVertical && props.provider !== 'pinterest' ? UPRIGHT : undefined}
                // Otherwise iOS decodes the whole picture first. In a frame of another shape, resizing would blur it.
                enforceEarlyResizing={fromCollectionScreen && media?.type !== 'gif'}
                onLoad={({ source }) => setLoaded({ uri, ratio: ratioOf(source) })}
                style={sharedStyles.fill}
              />
            </View>
          </View>
        </Zoom>
        {media?.type === 'gif' && <Badge tone="scrim" text={AppStrings.MEDIA_GIF} style={styles.gif} />}
        {props.shouldShowTags && <TagMarker media={media ?? undefined} style={styles.tags} />}
        {isReminder && media?.caption ? <Badge noTranslation tone="scrim" text="ALT" style={styles.alt} /> : null}
      </Frame>
      {media?.caption && (isReminder || fromCollectionScreen) ? (
        <AltTextLine text={media.caption} isInViewer={fromCollectionScreen} />
      ) : null}
    </View>
  );
}

const ratioOf = (size: { width?: number; height?: number } | null | undefined) =>
  size?.width && size.height ? size.width / size.height : undefined;

const useStyles = themedStyles(colors => ({
  tile: { width: TILE_WIDTH, marginRight: normalize(10) },
  wide: { width: '100%' },
  clipped: { borderRadius: radii.lg, overflow: 'hidden', backgroundColor: colors.surface },
  unclipped: { alignSelf: 'center', zIndex: 1 },
  black: { backgroundColor: colors.black },
  gif: { position: 'absolute', left: spacing.sm, bottom: spacing.sm, pointerEvents: 'none' },
  alt: { position: 'absolute', left: spacing.sm, top: spacing.sm, pointerEvents: 'none' },
  tags: { right: spacing.sm },
}));
