import { useEffect, type ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';
import { Text } from './Text';

/** A text that screen readers speak as it appears or changes, such as an error. `aria-live` alone is silent on iOS. */
export function LiveText({ children, ...props }: ComponentProps<typeof Text> & { children: string }) {
  useEffect(() => {
    if (isIOS && children.trim()) AccessibilityInfo.announceForAccessibility(children);
  }, [children]);

  return (
    <Text aria-live="polite" {...props}>
      {children}
    </Text>
  );
}
