import { useLayoutEffect } from 'react';
import { PlaceholderScreen, type RouteProps } from '@/kit';

export function NotificationSettingsScreen({ navigation, route }: RouteProps<'NotificationSettingsScreen'>) {
  const { title } = route.params;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <PlaceholderScreen />;
}
