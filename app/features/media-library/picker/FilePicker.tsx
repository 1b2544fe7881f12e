import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { Touchable, useOverlay } from '@/kit';
import { PanelSheet, type PanelSource } from './PanelSheet';
import { pickAndUpload } from './pickAndUpload';
import { isOnDevice, pickOnDevice } from './pickOnDevice';
import { chooseSource } from './sources';
import type { PanelOrder, UploadProps, Wanted } from './types';

export interface AreaProps {
  /** The accessible name, translated. */
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface ChoiceProps extends Wanted {
  /** The sources to offer, in order: a list of `filePickerActions`. */
  actions: readonly FilePickerOption[];
}

type Uploading = { shouldUpload?: true } & UploadProps & PanelOrder;
/** Gives its caller one file from the device. */
type HandingOver = { shouldUpload: false; selectionLimit: 1; onFileSelected: (file: PickedFile) => void };

type FilePickerProps = AreaProps & ChoiceProps & (Uploading | HandingOver);

/** Makes its content pressable, asks for a source, and brings in what the user picks there. */
export function FilePicker(props: FilePickerProps) {
  const { label, disabled, style, children } = props;
  const dispatch = useAppDispatch();
  const sheet = useOverlay<PanelSource>();

  async function open() {
    const source = await chooseSource(props.actions);
    if (!source) return;
    if (!isOnDevice(source)) return sheet.open(source);
    // Not awaited: a browser that doesn't tell of a cancelled dialog would leave the area locked.
    if (props.shouldUpload !== false) void dispatch(pickAndUpload(source, props));
    else void dispatch(pickOnDevice(source, props)).then(files => files.forEach(file => props.onFileSelected(file)));
  }

  return (
    <>
      <Touchable aria-label={label} disabled={disabled} onPress={open} style={style}>
        {children}
      </Touchable>
      {props.shouldUpload !== false && sheet.value && (
        <PanelSheet source={sheet.value} layer={sheet.props} picker={props} onClose={sheet.close} />
      )}
    </>
  );
}
