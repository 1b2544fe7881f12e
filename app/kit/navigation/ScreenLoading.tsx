import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { Indicator } from '../notices/Indicator';

/** Most waits are shorter, and a spinner would only flicker. */
const SPINNER_DELAY = 250;

export function ScreenLoading() {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return <View style={[sharedStyles.fill, { justifyContent: 'center' }]}>{isSlow && <Indicator size={32} />}</View>;
}
