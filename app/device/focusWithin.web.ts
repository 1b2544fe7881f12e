import type { FocusEvent } from 'react';

export const focusWithin = (onChange: (hasFocus: boolean) => void): object => ({
  onFocus: () => onChange(true),
  // Moving the focus within the view doesn't count.
  onBlur({ currentTarget, relatedTarget }: FocusEvent) {
    if (!currentTarget.contains(relatedTarget)) onChange(false);
  },
});
