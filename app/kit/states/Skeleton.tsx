import { useEffect, useState } from 'react';
import { Animated, View, type ViewProps, type ViewStyle } from 'react-native';
import { normalize, radii, useTheme } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { AppStrings, useTranslation } from '@/i18n';

/** Holds the `Shape`s of what is loading, lets them pulse, and tells screen readers. */
export function Skeleton({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const { translate } = useTranslation();
  const [phase] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const pulse = Animated.loop(
      Animated.timing(phase, { toValue: 1, duration: 1500, isInteraction: false, useNativeDriver: USE_NATIVE_DRIVER }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [phase]);

  const opacity = phase.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.45, 0.9, 0.45] });
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={translate(AppStrings.APP_LOADING)}
      style={[style, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}

/** A line of text, unless the style makes something else of it. */
export function Shape(style: ViewStyle) {
  const colors = useTheme();
  const height = style.aspectRatio ? undefined : normalize(11);
  return <View style={{ height, borderRadius: radii.sm, backgroundColor: colors.border, ...style }} />;
}
