import { Image as ExpoImage, type ImageProps as ExpoImageProps, type ImageSource } from 'expo-image';
import { mediaAddress } from './mediaAddress';
import { mediaHeaders } from './mediaHeaders';
import { isIOS } from './platform';

interface ImageProps extends Omit<ExpoImageProps, 'source'> {
  /** An address, a record with one, or a picture of the app. */
  source: string | ImageSource | number | null | undefined;
}

/** A photo as the camera took it. An iPhone would decode it whole, with up to 190 MB, and a small GIF stands still. */
const isWholePhoto = (uri = '') => /^file:(?!.*\.gif$)/i.test(uri);

function withHeaders(source: ImageProps['source']) {
  const record = typeof source === 'string' ? { uri: source } : source;
  if (typeof record !== 'object' || !record?.uri) return record;
  return { ...record, uri: mediaAddress(record.uri), headers: record.headers ?? mediaHeaders(record.uri) };
}

/** Cached, and decoded in the size in which it is shown. In a recycled row, give it a `recyclingKey`. */
export function Image({ source, ...props }: ImageProps) {
  const loaded = withHeaders(source);
  return (
    <ExpoImage
      source={loaded}
      enforceEarlyResizing={typeof loaded === 'object' && isWholePhoto(loaded?.uri)}
      // In the browser the library drops `alt`, and a picture without one is read out by its address.
      accessibilityLabel={props.alt ?? ''}
      // Else VoiceOver skips it. TalkBack finds the label by itself, and would stop at a badge within a row.
      accessible={isIOS && props.alt ? true : undefined}
      {...props}
    />
  );
}
