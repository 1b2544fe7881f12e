import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { mediaAddress } from '@/device/mediaAddress';
import { mediaHeaders } from '@/device/mediaHeaders';

/** A picture's width by its height. 1 until that is known, and for a picture that cannot be loaded. */
export function useImageAspectRatio(uri: string | undefined): number {
  // The ratio is kept with its address: a recycled row must not show another picture's.
  const [measured, setMeasured] = useState<{ uri: string; ratio: number }>();

  useEffect(() => {
    if (!uri) return undefined;
    let isCurrent = true;
    const onSize = (width: number, height: number) => {
      if (isCurrent && width > 0 && height > 0) setMeasured({ uri, ratio: width / height });
    };
    const staySquare = () => {};

    const [address, headers] = [mediaAddress(uri), mediaHeaders(uri)];
    if (headers) Image.getSizeWithHeaders(address, headers, onSize, staySquare);
    else Image.getSize(address, onSize, staySquare);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return measured && measured.uri === uri ? measured.ratio : 1;
}
