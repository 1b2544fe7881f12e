import { stateOf, type Db } from './db';
import { randomToken } from './sessions';

interface Content {
  bytes: Buffer;
  type: string;
}

export const filesOf = stateOf((_db: Db) => new Map<string, Content>());

/** Keeps what a user sent and gives its address, which needs no token, as on a static host. */
export function storeFile(db: Db, { bytes, type }: Content): string {
  const subtype = /^(?:image\/(png|jpeg|gif|webp|heic)|video\/(mp4|quicktime|webm))$/.exec(type)?.slice(1).join('');
  const name = `${randomToken()}.${subtype?.replace('quicktime', 'mov') ?? 'bin'}`;
  // Any other type could be a page or an SVG with a script, which would run at the app's own address.
  filesOf(db).set(name, { bytes, type: subtype ? type : 'application/octet-stream' });
  return `${db.origin}/files/${name}`;
}
