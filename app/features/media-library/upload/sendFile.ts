// The client side of tus 1.0.0 (tus.io) with creation, concatenation and termination.
import type { TransferAnswer } from '@/device/types';
import { failureOf, isOk } from './answers';
import { addressAt, uploadEndpoint, type Connection, type Step } from './Connection';
import type { FileSource } from './FileSource';
import { Retries } from './Retries';
import { UploadFailure } from './UploadFailure';

const CHUNK_SIZE = 5 * 2 ** 20;
const MOST_PARTS = 5;
const LARGEST_IN_PARTS = 100 * 2 ** 20;

/** The service no longer knows the upload. */
const GONE = [404, 410];

interface Upload {
  connection: Connection;
  source: FileSource;
  metadata: Record<string, string | boolean>;
  /** In whole per cent. It falls only when the file is sent anew. */
  onProgress: (progress: number) => void;
  signal: AbortSignal;
}

/** A stretch of the file that is an upload of its own on the service. */
interface Part {
  start: number;
  length: number;
  sent: number;
  url?: string;
}

function partsOf(size: number): Part[] {
  const count = size > LARGEST_IN_PARTS ? 1 : Math.max(1, Math.min(MOST_PARTS, Math.round(size / CHUNK_SIZE)));
  const startOf = (index: number) => Math.floor((size * index) / count);
  return Array.from({ length: count }, (_, index) => ({
    start: startOf(index),
    length: startOf(index + 1) - startOf(index),
    sent: 0,
  }));
}

const base64Of = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

const encodeMetadata = (metadata: Upload['metadata']) =>
  Object.entries(metadata)
    .map(([name, value]) => `${name} ${base64Of(String(value))}`)
    .join(',');

function offsetOf(answer: TransferAnswer) {
  const offset = answer.header('Upload-Offset') ?? '';
  return /^\d+$/.test(offset) ? Number(offset) : undefined;
}

/** One attempt at sending the file, which resumes after every failure that allows it. */
class Attempt {
  /** The upload or its result is lost. There is nothing to resume, but the file can be sent anew. */
  isLost = false;
  private readonly parts: Part[];
  private readonly stopping = new AbortController();

  constructor(private readonly upload: Upload) {
    this.parts = partsOf(upload.source.size);
  }

  /** Gives the answer that holds the result. After a failure, it discards what the service has received. */
  async run() {
    const { signal, connection } = this.upload;
    const stop = () => this.stopping.abort();
    if (signal.aborted) stop();
    signal.addEventListener('abort', stop);
    try {
      const [first, second] = this.parts;
      return await (first && !second ? this.sendWhole(first) : this.sendInParts());
    } catch (error) {
      stop();
      for (const { url } of this.parts) if (url) connection.discard(url);
      throw error;
    } finally {
      signal.removeEventListener('abort', stop);
    }
  }

  private async sendWhole(part: Part) {
    const { url, answer } = await this.create(part, { 'Upload-Metadata': encodeMetadata(this.upload.metadata) });
    const last = part.length === 0 ? answer : await this.fill(part, url);
    if (isOk(last)) return last;
    // Only the answer to the last bytes tells what the service made of them, and it can't be asked for again.
    this.isLost = true;
    throw failureOf(last);
  }

  private async sendInParts() {
    const urls = await Promise.all(
      this.parts.map(async part => {
        const { url } = await this.create(part, { 'Upload-Concat': 'partial' });
        await this.fill(part, url);
        return url;
      }),
    );
    const headers = {
      'Upload-Concat': `final;${urls.join(' ')}`,
      'Upload-Metadata': encodeMetadata(this.upload.metadata),
    };
    return this.insist({ method: 'POST', url: uploadEndpoint, headers });
  }

  private async create(part: Part, headers: Step['headers']) {
    const answer = await this.insist({
      method: 'POST',
      url: uploadEndpoint,
      headers: { ...headers, 'Upload-Length': String(part.length) },
    });
    const location = answer.header('Location');
    if (!location) throw new UploadFailure(undefined, answer);
    part.url = addressAt(location);
    return { url: part.url, answer };
  }

  /** Sends chunks until the service holds the whole part. Gives the answer to the last one, if any came. */
  private async fill(part: Part, url: string) {
    const retries = new Retries(this.stopping.signal);
    let offset = 0;
    let answer: TransferAnswer | undefined;
    while (offset < part.length) {
      const end = Math.min(offset + CHUNK_SIZE, part.length);
      answer = await this.sendChunk(part, url, offset, end);
      if (!isOk(answer)) await retries.after(answer);
      // The service keeps what has arrived of a chunk that broke off.
      const held = isOk(answer) ? (offsetOf(answer) ?? end) : offsetOf(await this.insist({ method: 'HEAD', url }));
      // An offset that makes no sense would have us send for ever.
      if (held === undefined || held > part.length || (isOk(answer) && held <= offset)) throw new UploadFailure();
      if (held > offset) retries.reset();
      offset = held;
      this.advance(part, offset);
    }
    return answer;
  }

  private sendChunk(part: Part, url: string, offset: number, end: number) {
    return this.send({
      method: 'PATCH',
      url,
      headers: { 'Content-Type': 'application/offset+octet-stream', 'Upload-Offset': String(offset) },
      chunk: { uri: this.upload.source.uri, start: part.start + offset, end: part.start + end },
      onSent: bytes => this.advance(part, offset + bytes),
    });
  }

  private async insist(step: Step) {
    const retries = new Retries(this.stopping.signal);
    for (;;) {
      const answer = await this.send(step);
      if (isOk(answer)) return answer;
      await retries.after(answer);
    }
  }

  private async send(step: Step) {
    const answer = await this.upload.connection.send(step, this.stopping.signal);
    if (answer && GONE.includes(answer.status)) this.isLost = true;
    return answer;
  }

  private advance(part: Part, sent: number) {
    part.sent = Math.max(part.sent, sent);
    const total = this.parts.reduce((sum, each) => sum + each.sent, 0);
    this.upload.onProgress(Math.round((100 * total) / this.upload.source.size));
  }
}

/** Gives the answer that finished the upload. Throws when it has failed or was aborted. */
export async function sendFile(upload: Upload) {
  const first = new Attempt(upload);
  try {
    return await first.run();
  } catch (error) {
    if (!first.isLost) throw error;
    return new Attempt(upload).run();
  }
}
