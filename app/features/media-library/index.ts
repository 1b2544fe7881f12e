// Several screens enter here, so the browser loads at its start all that this file reaches. Import what is heavy lazily.
export { generateMediaFromUrl } from './actions';
export { FilePicker, type FilePickerProps } from './picker/FilePicker';
export { PhotoChangeComponent } from './picker/PhotoChangeComponent';
export { PicturePicker } from './picker/PicturePicker';
export { mediaFromUrlOutcome } from './sortOutMedia';
export type { UploadCallbacks, UploadedMedia } from './upload/types';
export { uploadFile } from './upload/uploadFile';
