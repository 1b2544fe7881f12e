import { View } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { useIsSlow } from '../base/useIsSlow';
import { Indicator } from '../notices/Indicator';

export function ScreenLoading() {
  const isSlow = useIsSlow(true);
  return <View style={[sharedStyles.fill, { justifyContent: 'center' }]}>{isSlow && <Indicator size={32} />}</View>;
}
