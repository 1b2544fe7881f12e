// Several screens enter here, so the browser loads at its start all that this file reaches. Import what is heavy lazily.
export { FilePicker, type FilePickerProps } from './picker/FilePicker';
export { PhotoChangeComponent } from './picker/PhotoChangeComponent';
export { PicturePicker } from './picker/PicturePicker';
