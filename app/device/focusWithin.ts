/** For a view: tells whether something in it has the focus. */
export const focusWithin = (onChange: (hasFocus: boolean) => void): object => ({
  onFocus: () => onChange(true),
  onBlur: () => onChange(false),
});
