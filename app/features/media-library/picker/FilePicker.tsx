import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import type { PostType } from '@/foundation/records';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { Touchable } from '@/kit';
import { chooseSource, pickFrom } from './sources';
import { uploadPicks, type UploadProps } from './uploadPicks';

export interface AreaProps {
  /** The accessible name, translated. */
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface ChoiceProps {
  /** The sources to offer, in order: a list of `filePickerActions`. */
  actions: readonly FilePickerOption[];
  mediaTypes: readonly PostType[];
  /** How many items the gallery may give at once. 0: no limit. */
  selectionLimit?: number;
}

export type FilePickerProps = AreaProps &
  ChoiceProps &
  (({ shouldUpload?: true } & UploadProps) | { shouldUpload: false; onFileSelected: (file: PickedFile) => void });

/** Makes its content pressable, asks for a source, and brings in what the user picks there. */
export function FilePicker(props: FilePickerProps) {
  const { actions, mediaTypes, selectionLimit = 0, shouldUpload = true, label, disabled, style, children } = props;
  const dispatch = useAppDispatch();

  function handOn(files: PickedFile[]) {
    if (props.shouldUpload === false) files.forEach(file => props.onFileSelected(file));
    else void dispatch(uploadPicks(files, props));
  }

  async function open() {
    const source = await chooseSource(actions);
    if (!source) return;
    // Not awaited: a browser that doesn't tell of a cancelled dialog would leave the area locked.
    void pickFrom(source, { mediaTypes, selectionLimit, shouldUpload }).then(handOn);
  }

  return (
    <Touchable aria-label={label} disabled={disabled} onPress={open} style={style}>
      {children}
    </Touchable>
  );
}
