import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAP_TARGET } from '@/foundation/theme';
import { useColumn } from '../layout/useColumn';

/** An iPhone's header is as high as two lines of a title, and in a larger text it has to grow with them. */
export function RouteHeader({ options, ...props }: StackHeaderProps) {
  const { fontScale } = useColumn();
  const { top } = useSafeAreaInsets();
  const room = fontScale > 1 && { minHeight: top + TAP_TARGET * fontScale };
  return <Header {...props} options={{ ...options, headerStyle: [options.headerStyle, room] }} />;
}
