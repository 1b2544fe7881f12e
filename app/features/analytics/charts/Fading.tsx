import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';

interface Props {
  isShown: boolean;
  /** It slides in from the left unless this is set. */
  rises?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades a chart's pop-up in and out. A hidden one must cost next to nothing: a chart has hundreds. */
export function Fading(props: Props) {
  const [isThere, setIsThere] = useState(false);
  if (props.isShown && !isThere) setIsThere(true);
  return isThere ? <Fade {...props} setIsThere={setIsThere} /> : null;
}

function Fade({ isShown, rises, style, children, setIsThere }: Props & { setIsThere: (isThere: boolean) => void }) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: 200,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    fade.start(({ finished }) => finished && setIsThere(isShown));
    return () => fade.stop();
  }, [isShown, progress, setIsThere]);

  const shift = progress.interpolate({ inputRange: [0, 1], outputRange: [rises ? 6 : -6, 0] });
  const transform = [rises ? { translateY: shift } : { translateX: shift }];
  return <Animated.View style={[style, { opacity: progress, transform }]}>{children}</Animated.View>;
}
