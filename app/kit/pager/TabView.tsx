import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isBrowser } from '@/device/platform';
import { sharedStyles } from '@/foundation/theme';
import { outOfReach } from '../overlays/focus';
import { TabBarHeader, type TabBarHeaderProps, type TabRoute } from './TabBarHeader';

interface Props<Route extends TabRoute> extends TabBarHeaderProps<Route> {
  /** Between the tabs and the scenes: what acts on all of them. */
  header?: ReactNode;
  renderScene: (scene: { route: Route; isShown: boolean }) => ReactNode;
}

/** Fills its parent. A scene is built when it is first shown, and keeps its state and its scroll position after. */
export function TabView<Route extends TabRoute>({ header, renderScene, ...bar }: Props<Route>) {
  const { index, routes } = bar.navigationState;
  const shownKey = routes[index]?.key;
  const [visited, setVisited] = useState([shownKey]);
  if (!visited.includes(shownKey)) setVisited([...visited, shownKey]);

  return (
    <View style={sharedStyles.fill}>
      <TabBarHeader {...bar} />
      {header}
      <View style={sharedStyles.fill}>
        {routes
          .filter(route => visited.includes(route.key))
          .map(route => {
            const isShown = route.key === shownKey;
            return (
              <View
                key={route.key}
                role="tabpanel"
                aria-label={route.title}
                collapsable={false}
                {...outOfReach(!isShown)}
                style={[StyleSheet.absoluteFill, !isShown && unseen]}
              >
                {renderScene({ route, isShown })}
              </View>
            );
          })}
      </View>
    </View>
  );
}

// Not `display: none`: a list without a size forgets its rows and where it stood.
const unseen: ViewStyle = { opacity: 0, pointerEvents: 'none', ...(isBrowser && { visibility: 'hidden' }) };
