import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** For a screen whose title depends on how it was opened. `title` is translated. */
export function useHeaderTitle(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
