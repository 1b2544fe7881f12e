import { useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currentBanner, hideBanner, type Banner } from '@/foundation/banners';
import { Icon, type IconName } from '@/foundation/icons';
import { basePalette, radii, spacing, type PaletteKey } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { Text } from '../base/Text';
import { OFFLINE_HEIGHT } from './OfflineRoom';

const DURATION = 220;

/** Colours that are the same in both schemes: a banner looks alike whatever the user chose. */
const looks: Record<Banner['kind'], { icon: IconName; fill: PaletteKey; ink: PaletteKey }> = {
  error: { icon: 'circleAlert', fill: 'red50', ink: 'red700' },
  success: { icon: 'circleCheck', fill: 'primary', ink: 'onPrimary' },
  offline: { icon: 'wifiOff', fill: 'neutral800', ink: 'neutral0' },
};

export function BannerView() {
  const banner = useSyncExternalStore(currentBanner.subscribe, currentBanner.get);
  const insets = useSafeAreaInsets();
  const [progress] = useState(() => new Animated.Value(0));
  // Outlasts `banner` by the time that it takes to slide out.
  const [shown, setShown] = useState(banner);
  if (banner && banner !== shown) setShown(banner);

  useEffect(() => {
    if (banner) {
      progress.setValue(0);
      AccessibilityInfo.announceForAccessibility([banner.message, banner.description].filter(Boolean).join('. '));
    }
    const motion = { duration: DURATION, easing: Easing.out(Easing.cubic), useNativeDriver: USE_NATIVE_DRIVER };
    Animated.timing(progress, { toValue: banner ? 1 : 0, ...motion }).start();
    const timer = banner ? undefined : setTimeout(() => setShown(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [banner, progress]);

  if (!shown) return null;

  const { icon, fill, ink } = looks[shown.kind];
  const isSticky = shown.kind === 'offline';
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-spacing.xxl, 0] });

  return (
    <View style={[styles.strip, { top: insets.top }]}>
      <Animated.View
        role="alert"
        style={[isSticky ? styles.stickyPlace : styles.place, { opacity: progress, transform: [{ translateY }] }]}
      >
        <Pressable
          tabIndex={-1}
          disabled={isSticky}
          onPress={hideBanner}
          style={[isSticky ? styles.band : styles.card, { backgroundColor: basePalette[fill] }]}
        >
          <Icon name={icon} size={isSticky ? 14 : 21} color={ink} strokeWidth={2.2} />
          <View style={styles.texts}>
            <Text variant={isSticky ? 'caption' : 'menu'} color={ink} numberOfLines={6}>
              {shown.message}
            </Text>
            {shown.description ? (
              <Text color={ink} numberOfLines={6}>
                {shown.description}
              </Text>
            ) : null}
          </View>
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  place: { width: '100%', maxWidth: 480, marginTop: spacing.sm, paddingHorizontal: spacing.md },
  card: {
    flexDirection: 'row',
    gap: spacing.md,
    paddingVertical: spacing.md + spacing.xxs,
    paddingHorizontal: spacing.lg,
    borderRadius: radii.lg,
    boxShadow: '0 6px 24px rgba(0, 0, 0, 0.18)',
  },
  // `OfflineRoom` keeps this band free.
  stickyPlace: { width: '100%', pointerEvents: 'none' },
  band: {
    height: OFFLINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    pointerEvents: 'none',
  },
  texts: { flexShrink: 1, gap: spacing.xxs },
});
