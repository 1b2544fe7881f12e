import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';

/** Goes with `aria-live`, which is silent on iOS: has VoiceOver speak the texts whenever one of them changes. */
export function useSpokenOnIOS(...texts: (string | undefined)[]) {
  // As one announcement, since a second would cut the first short.
  const spoken = texts.filter(text => text?.trim()).join('\n');
  useEffect(() => {
    if (isIOS && spoken) AccessibilityInfo.announceForAccessibility(spoken);
  }, [spoken]);
}
