export { addDownloadedMediaToPost } from './addDownloadedMediaToPost';
export { CommentPicker } from './picker/CommentPicker';
export { FilePicker } from './picker/FilePicker';
export { PhotoChangeComponent } from './picker/PhotoChangeComponent';
export type { UploadedMedia } from './upload/types';
export { uploadFile } from './upload/uploadFile';
