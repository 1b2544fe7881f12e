import { StyleSheet, View, type Animated } from 'react-native';
import { isBrowser } from '@/device/platform';
import { normalize, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { LiveText } from '../base/LiveText';
import { Text } from '../base/Text';
import { unseen } from '../base/unseen';
import { IconButton } from '../buttons/IconButton';
import { PageIndicatorView } from './PageIndicatorView';

const MOST_DOTS = 12;

/** In a browser, the height of the arrows. */
export const PAGER_CONTROLS_HEIGHT = isBrowser ? TAP_TARGET : normalize(32);

interface Props {
  page: number;
  pages: number;
  position: Animated.Value;
  onTurn: (page: number) => void;
}

/** The indicator, and a way to turn pages without swiping: arrows in the browser, a screen reader's gesture on phones. */
export function PagerControls({ page, pages, position, onTurn }: Props) {
  const { translate } = useTranslation();
  const counter = translate(AppStrings.PLACEHOLDERS_PAGER, { currentPage: page + 1, totalPages: pages });
  const has = (step: number) => page + step >= 0 && page + step < pages;
  const turn = (step: number) => has(step) && onTurn(page + step);

  const indicator =
    pages > MOST_DOTS ? (
      <Text aria-hidden color="textMuted">
        {counter}
      </Text>
    ) : (
      <PageIndicatorView pages={pages} current={position} />
    );

  if (!isBrowser) {
    return (
      <View
        accessible
        accessibilityRole="adjustable"
        // After its gesture, VoiceOver reads the new value. TalkBack reads only what changes in a live region.
        aria-valuetext={counter}
        aria-live="polite"
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={event => turn(event.nativeEvent.actionName === 'increment' ? 1 : -1)}
        style={styles.controls}
      >
        {indicator}
      </View>
    );
  }

  const arrow = (step: 1 | -1) => (
    <IconButton
      icon={step > 0 ? 'chevronRight' : 'chevronLeft'}
      label={translate(step > 0 ? AppStrings.PLACEHOLDERS_NEXT : AppStrings.PLACEHOLDERS_PREVIOUS)}
      size={18}
      color="textMuted"
      disabled={!has(step)}
      onPress={() => turn(step)}
    />
  );

  return (
    <View role="group" aria-label={counter} style={styles.controls}>
      {arrow(-1)}
      {indicator}
      {/* Screen readers read a text that changes, but not a changed name of the group. */}
      <LiveText style={unseen}>{counter}</LiveText>
      {arrow(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { minHeight: PAGER_CONTROLS_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
