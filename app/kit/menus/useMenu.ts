import { useRef, useState } from 'react';
import type { View } from 'react-native';

/** The state that a trigger and its `Menu` share. */
export function useMenu(onClose: (() => void) | undefined) {
  const anchorRef = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  return { anchorRef, isOpen, open: () => setIsOpen(true), close };
}
