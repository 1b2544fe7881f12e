export { generateMediaFromUrl } from './actions';
export { addDownloadedMediaToPost } from './addDownloadedMediaToPost';
export { FilePicker } from './picker/FilePicker';
export { PhotoChangeComponent } from './picker/PhotoChangeComponent';
export { PicturePicker } from './picker/PicturePicker';
export { mediaFromUrlOutcome } from './sortOutMedia';
export type { UploadCallbacks, UploadedMedia } from './upload/types';
export { uploadFile } from './upload/uploadFile';
