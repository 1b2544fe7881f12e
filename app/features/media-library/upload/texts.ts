/** Always English, on purpose. */
export const uploadTexts = {
  unsupported: 'The chosen filetype is not supported!',
  tooLarge: 'The chosen file exceeds the limit of 2GB per file!',
  failed: 'Something went wrong while uploading the media',
};
