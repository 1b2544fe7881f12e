import { Image as ExpoImage, type ImageProps as ExpoImageProps, type ImageSource } from 'expo-image';
import { useEffect, useState } from 'react';
import { onReturn } from './appState';
import { createChannel } from './channel';
import { mediaAddress } from './mediaAddress';
import { mediaHeaders } from './mediaHeaders';
import { watchConnection } from './network';
import { isIOS } from './platform';

export interface ImageProps extends Omit<ExpoImageProps, 'source' | 'onError'> {
  /** An address, a record with one, or a picture of the app. */
  source: string | ImageSource | number | null | undefined;
}

/** A photo as the camera took it. An iPhone would decode it whole, with up to 190 MB. Resized, a GIF stands still. */
const isWholePhoto = (uri = '') => /^file:(?!.*\.gif$)/i.test(uri);

function withHeaders(source: ImageProps['source']) {
  const record = typeof source === 'string' ? { uri: source } : source;
  if (typeof record !== 'object' || !record?.uri) return record;
  return { ...record, uri: mediaAddress(record.uri), headers: record.headers ?? mediaHeaders(record.uri) };
}

/** The connection or the user has come back. Only pictures that could not be loaded listen. */
const newChance = createChannel<void>();
onReturn(() => newChance.emit());
watchConnection(isOnline => isOnline && newChance.emit());

/**
 * Cached, and decoded at the size at which it is shown. In a recycled row, give it a `recyclingKey`. A picture that
 * could not be loaded is tried again at the next chance: neither an iPhone nor a browser does that by itself.
 */
export function Image({ source, ...props }: ImageProps) {
  const loaded = withHeaders(source);
  const address = typeof loaded === 'object' ? loaded?.uri : undefined;
  const [attempt, setAttempt] = useState(0);
  const [missing, setMissing] = useState<string>();
  // A recycled row has gone on to another picture.
  if (missing !== undefined && missing !== address) setMissing(undefined);

  useEffect(() => {
    if (missing === undefined) return;
    return newChance.listen(() => {
      setMissing(undefined);
      setAttempt(count => count + 1);
    });
  }, [missing]);

  return (
    <ExpoImage
      key={attempt}
      source={loaded}
      onError={() => setMissing(address)}
      enforceEarlyResizing={isWholePhoto(address)}
      // In the browser the library drops `alt`, and a picture without one is read out by its address.
      accessibilityLabel={props.alt ?? ''}
      // Otherwise VoiceOver skips it. TalkBack finds the label by itself, and would stop at a badge within a row.
      accessible={isIOS && props.alt ? true : undefined}
      {...props}
    />
  );
}
