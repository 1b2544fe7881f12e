// Resumable uploads: tus 1.0.0 with creation, concatenation and termination.
import { is } from '../http/is';
import { find, refuse, Reply } from '../http/reply';
import { route, type Incoming } from '../http/route';
import { stateOf, type Db, type UserRow, type WorkspaceRow } from '../state/db';
import { startJob } from '../state/jobs';
import { addMedia, addPagesOf, mediaTypeOf } from '../state/media';
import { demand, mayPost } from '../state/rights';
import { randomToken } from '../state/sessions';
import { showMedia } from '../state/show';

interface Upload {
  id: string;
  user: UserRow;
  length: number;
  offset: number;
  chunks: Buffer[];
  isPartial: boolean;
  metadata: Partial<Record<string, string>>;
  /** Kept, so that a client that lost the last answer gets the same medium again. */
  result?: unknown;
}

interface UploadCall extends Pick<Incoming, 'db' | 'header'> {
  user: UserRow;
  workspace: WorkspaceRow;
}

const uploadsOf = stateOf((_workspace: WorkspaceRow): Upload[] => []);
const largestFile = 2 ** 30;

const tus = (status: number, headers: Record<string, string>, body?: unknown) =>
  new Reply(status, body, { 'tus-resumable': '1.0.0', 'cache-control': 'no-store', ...headers });

function demandTus({ header }: UploadCall) {
  if (header('tus-resumable') !== '1.0.0') refuse(412, 'Only version 1.0.0 of tus is spoken.');
}

function findUpload(call: UploadCall, id: string) {
  demandTus(call);
  const own = uploadsOf(call.workspace).filter(({ user }) => user === call.user);
  return find(own, id, 'Upload');
}

const readMetadata = (header = '') =>
  Object.fromEntries(
    header.split(',').map(pair => {
      const [name = '', value = ''] = pair.trim().split(' ');
      return [name, Buffer.from(value, 'base64').toString()];
    }),
  );

function finish({ db, user, workspace }: UploadCall, { chunks, length, metadata }: Upload) {
  const { filename: name = 'Upload', filetype: fileType = '', in_library } = metadata;
  const file = { name, bytes: Buffer.concat(chunks), inLibrary: in_library === 'true' };
  if (fileType === 'application/pdf' && length > 0) {
    return startJob(db, user, () => ({ data: addPagesOf(db, workspace, file).map(showMedia) }));
  }
  const type = mediaTypeOf(fileType);
  if (!type || length === 0) return { error: 'This file is no photo, video or GIF.' };
  const store = () => showMedia(addMedia(db, workspace, { ...file, type, fileType }));
  return type === 'video' ? startJob(db, user, () => ({ data: store() })) : store();
}

function partsOf(call: UploadCall, addresses: string) {
  const parts = addresses.trim().split(/\s+/);
  return parts.map(address => {
    const part = findUpload(call, address.slice(address.lastIndexOf('/') + 1));
    return part.isPartial && part.offset === part.length ? part : refuse(400, 'A part is not complete.');
  });
}

const addressOf = (db: Db, { id }: Upload) => `${db.origin}/upload/${id}`;

export const uploadRoutes = [
  route.workspace('POST /upload', {}, call => {
    const { db, user, workspace, member, header } = call;
    demandTus(call);
    demand(mayPost(member));
    is.filled(header('upload-filetype'), 'Upload-Filetype');
    const concat = header('upload-concat');
    const parts = concat?.startsWith('final;') ? partsOf(call, concat.slice('final;'.length)) : [];
    const offset = parts.reduce((sum, part) => sum + part.length, 0);
    const length = parts.length > 0 ? offset : is.count(header('upload-length'), 'Upload-Length');
    if (length > largestFile) refuse(413, 'The file is too large.');

    const upload: Upload = {
      id: randomToken(),
      user,
      length,
      offset,
      chunks: parts.flatMap(part => part.chunks),
      isPartial: concat === 'partial',
      metadata: readMetadata(header('upload-metadata')),
    };
    uploadsOf(workspace).push(upload);
    if (!upload.isPartial && offset === length) upload.result = finish(call, upload);
    return tus(201, { location: addressOf(db, upload) }, upload.result);
  }),

  route.workspace('HEAD /upload/:id', {}, call => {
    const { offset, length } = findUpload(call, call.params.id);
    return tus(200, { 'upload-offset': String(offset), 'upload-length': String(length) });
  }),

  route.workspace('PATCH /upload/:id', {}, call => {
    const { params, header, bytes } = call;
    const upload = findUpload(call, params.id);
    if (header('content-type') !== 'application/offset+octet-stream') refuse(415, 'This is no chunk.');
    if (header('upload-offset') !== String(upload.offset)) refuse(409, `The upload stands at ${upload.offset}.`);
    if (upload.offset + bytes.length > upload.length) refuse(413, 'The chunk goes past the end of the file.');
    upload.chunks.push(bytes);
    upload.offset += bytes.length;

    const headers = { 'upload-offset': String(upload.offset) };
    if (upload.isPartial || upload.offset < upload.length) return tus(204, headers);
    upload.result ??= finish(call, upload);
    return tus(200, headers, upload.result);
  }),

  route.workspace('DELETE /upload/:id', {}, call => {
    const uploads = uploadsOf(call.workspace);
    uploads.splice(uploads.indexOf(findUpload(call, call.params.id)), 1);
    return tus(204, {});
  }),
];
