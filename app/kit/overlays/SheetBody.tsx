import { BottomSheet, type BottomSheetProps } from '@swmansion/react-native-bottom-sheet';

/** The inline sheet, not the library's modal one: that takes the back button even when a pop-up lies above it. */
export function SheetBody({
  onUnavailable: _neverOnPhones,
  ...props
}: BottomSheetProps & { onUnavailable: () => void }) {
  return <BottomSheet {...props} />;
}

export function prepareSheets(): void {}
