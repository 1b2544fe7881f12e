import type { Media } from '@/foundation/records';
import type { PanelProps } from '../picker/types';

/** What sets the library in a picker's sheet apart from the Media tab. */
export interface PickerMode extends Pick<PanelProps, 'mediaTypes' | 'onClose'> {
  /** For a comment: a tap takes the item at once, and selects nothing. */
  onTake?: (media: Media) => Promise<void>;
  /** While an item is being taken. */
  isBusy: boolean;
}

export interface LibraryProps {
  picker?: PickerMode;
  onFilterPress: () => void;
}
