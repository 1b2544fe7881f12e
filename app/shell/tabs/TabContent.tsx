import type { ReactNode } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { outOfReach, useIsInFront } from '@/kit';

/** In the browser the other tabs only lie behind the shown one, where the keyboard would still reach their controls. */
export function TabContent({ routeKey, children }: { routeKey: string; children: ReactNode }) {
  const isShown = useIsInFront(routeKey);
  return (
    <View style={sharedStyles.fill} {...outOfReach(!isShown)}>
      {children}
    </View>
  );
}
