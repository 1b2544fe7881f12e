/** Its host says that there is no such file any more. Unlike after other failures, trying again is of no use. */
export class FileGoneError extends Error {}

export async function fetchFile(uri: string) {
  const response = await fetch(uri);
  if (response.status === 404 || response.status === 410) throw new FileGoneError();
  if (!response.ok) throw new Error(`The file could not be loaded: ${response.status}`);
  return response;
}
