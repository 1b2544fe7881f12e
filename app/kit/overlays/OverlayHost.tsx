import { Fragment, useEffect, useEffectEvent, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackButton } from '@/device/backButton';
import { sharedStyles } from '@/foundation/theme';
import { Column } from '../layout/Column';
import { KeyboardProvider } from '../screen/keyboard';
import { BannerView } from './BannerView';
import { Dialogs } from './Dialogs';
import { onEscape, outOfReach, trapTab } from './focus';
import { OfflineRoom } from './OfflineRoom';
import { stack, type StackEntry } from './stack';
import { useHideAllModals } from './useHideAllModals';

/** A press beside the app's column closes an open menu or tooltip, like any other press beside it. */
function closeFloat() {
  const top = stack.get().findLast(({ state }) => state === 'open');
  if (top?.kind === 'float') top.onBack?.();
}

const isOpenLayer = ({ kind, state }: StackEntry) => kind === 'layer' && state === 'open';

/**
 * Draws pop-ups, sheets, menus, tooltips, alerts and banners above its children, all within the app's column. There is
 * one, around the root navigator, inside the navigation container and every provider that their content needs.
 */
export function OverlayHost({ children }: { children: ReactNode }) {
  useHideAllModals();
  return (
    <KeyboardProvider>
      <Column onPressBeside={closeFloat}>
        <OfflineRoom>
          <Layers>{children}</Layers>
        </OfflineRoom>
        <BannerView />
      </Column>
      {/* Not in `Layers`, which each change of the stack redraws: the dialogs would change it again, endlessly. */}
      <Dialogs />
    </KeyboardProvider>
  );
}

function Layers({ children }: { children: ReactNode }) {
  const entries = useSyncExternalStore(stack.subscribe, stack.get);
  const topLayer = entries.findLastIndex(isOpenLayer);
  const hasLayer = topLayer >= 0;

  const backTaker = entries.findLast(({ state, onBack }) => state === 'open' && onBack);
  const backTakerId = backTaker?.id;
  const goBack = useEffectEvent(() => {
    backTaker?.onBack?.();
    return true;
  });
  // Registered anew for each overlay: the newest handler is asked first, and a screen may have added its own meanwhile.
  useEffect(() => {
    if (backTakerId === undefined) return undefined;
    const stops = [onBackButton(() => goBack()), onEscape(() => goBack())];
    return () => stops.forEach(stop => stop());
  }, [backTakerId]);

  useEffect(() => (hasLayer ? trapTab() : undefined), [hasLayer]);

  // `collapsable`: Android can lose a view that it has flattened when that view's properties change.
  return (
    <>
      <View role="main" collapsable={false} style={sharedStyles.fill} {...outOfReach(hasLayer)}>
        {children}
      </View>
      {entries.map(({ id, kind, state, node }, index) => (
        <Fragment key={id}>
          {/* Catches the second half of a double tap, which would hit what lies beneath the closing layer. */}
          {kind === 'layer' && state === 'closing' && (
            <View collapsable={false} style={[StyleSheet.absoluteFill, styles.shield]} />
          )}
          <View
            collapsable={false}
            style={[StyleSheet.absoluteFill, styles[state]]}
            {...outOfReach(state !== 'open' || index < topLayer)}
          >
            {node}
          </View>
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  shield: { userSelect: 'none' },
  open: { pointerEvents: 'box-none' },
  closing: { pointerEvents: 'none' },
  covered: { pointerEvents: 'none', opacity: 0 },
});
