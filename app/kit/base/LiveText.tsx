import type { ComponentProps } from 'react';
import { Text } from './Text';
import { useSpokenOnIOS } from './useSpokenOnIOS';

/** A text that screen readers speak as it appears or changes, such as an error. */
export function LiveText({ children, ...props }: ComponentProps<typeof Text> & { children: string | undefined }) {
  useSpokenOnIOS(children);
  return (
    <Text aria-live="polite" {...props}>
      {children}
    </Text>
  );
}
