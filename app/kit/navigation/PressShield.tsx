import { useState } from 'react';
import { DoubleTapShield } from '../base/DoubleTapShield';

/**
 * Lies over a stack whose front route has just changed. Otherwise the second touch of a double tap would press the
 * leaving screen's button again, or whatever arrives under the finger.
 */
export function PressShield({ frontKey }: { frontKey: string | undefined }) {
  const [firstKey] = useState(frontKey);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && frontKey !== firstKey) setHasChanged(true);

  return hasChanged && <DoubleTapShield key={frontKey} />;
}
