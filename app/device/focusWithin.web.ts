import type { FocusEvent } from 'react';

export const focusWithin = (onChange: (hasFocus: boolean) => void): object => ({
  onFocus: () => onChange(true),
  // A Tab from one thing in it to the next is no way out.
  onBlur({ currentTarget, relatedTarget }: FocusEvent) {
    if (!currentTarget.contains(relatedTarget)) onChange(false);
  },
});
