import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import type { PostType } from '@/foundation/records';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { Touchable, useOverlay } from '@/kit';
import { PanelSheet } from './PanelSheet';
import { chooseSource, isOnDevice, pickOnDevice, type PanelSource } from './sources';
import type { PanelCallbacks, UploadProps } from './types';
import { pickAndUpload } from './uploadPicks';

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
  /** How many items the gallery may give at once. 0: no limit. With 1, Files too gives one, and no PDF. */
  selectionLimit?: number;
}

type Uploading = { shouldUpload?: true } & UploadProps & PanelCallbacks;
/** For the device's own sources only. */
type HandingOver = { shouldUpload: false; onFileSelected: (file: PickedFile) => void };

type FilePickerProps = AreaProps & ChoiceProps & (Uploading | HandingOver);

/** Makes its content pressable, asks for a source, and brings in what the user picks there. */
export function FilePicker(props: FilePickerProps) {
  const { actions, mediaTypes, selectionLimit = 0, shouldUpload = true, label, disabled, style, children } = props;
  const dispatch = useAppDispatch();
  const sheet = useOverlay<PanelSource>();

  async function open() {
    const source = await chooseSource(actions);
    if (!source) return;
    if (!isOnDevice(source)) return sheet.open(source);
    // Not awaited: a browser that doesn't tell of a cancelled dialog would leave the area locked.
    const wanted = { mediaTypes, selectionLimit, shouldUpload };
    if (props.shouldUpload === false)
      void dispatch(pickOnDevice(source, wanted)).then(files => files.forEach(file => props.onFileSelected(file)));
    else void dispatch(pickAndUpload(source, wanted, props));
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
