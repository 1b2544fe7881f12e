/** For a press area that keyboard and screen reader skip: they have another way, or it does nothing just now. */
export const noStop = {
  tabIndex: -1,
  'aria-hidden': true,
  // VoiceOver hides what lies in a hidden element, but may still stop at the element itself.
  accessible: false,
} as const;
