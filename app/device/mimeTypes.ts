// No SVG and no HTML: the browser's twins give these types to files from outside, and those two can run scripts.
const byExtension = new Map([
  ['3gp', 'video/3gpp'],
  ['avi', 'video/x-msvideo'],
  ['avif', 'image/avif'],
  ['bmp', 'image/bmp'],
  ['gif', 'image/gif'],
  ['heic', 'image/heic'],
  ['heif', 'image/heif'],
  ['jpeg', 'image/jpeg'],
  ['jpg', 'image/jpeg'],
  ['m4v', 'video/x-m4v'],
  ['mkv', 'video/x-matroska'],
  ['mov', 'video/quicktime'],
  ['mp4', 'video/mp4'],
  ['mpeg', 'video/mpeg'],
  ['mpg', 'video/mpeg'],
  ['pdf', 'application/pdf'],
  ['png', 'image/png'],
  ['tif', 'image/tiff'],
  ['tiff', 'image/tiff'],
  ['webm', 'video/webm'],
  ['webp', 'image/webp'],
  ['wmv', 'video/x-ms-wmv'],
]);

/** Of a file name or an address; a host's ending, a query and a fragment don't count. */
export function extensionOf(address: string) {
  const path = address.replace(/^(\w+:\/\/[^/?#]*)?([^?#]*).*$/s, '$2');
  return /\.([a-z\d]+)$/i.exec(path)?.[1];
}

/** By the extension, for the kinds of files that can be posted. */
export const mimeTypeOf = (address: string) => byExtension.get(extensionOf(address)?.toLowerCase() ?? '');

export const extensionFor = (mimeType: string) =>
  [...byExtension].find(([, type]) => type === mimeType.toLowerCase())?.[0];
