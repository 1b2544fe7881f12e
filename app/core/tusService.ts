/** Who began an upload. Several comment editors can be open, each with a name of its own. */
export type UploadOwner = 'composer' | 'cover' | 'followUpComment' | 'mediaLibrary' | `comment ${string}`;

/** Knows the running uploads, so that a feature can end its own and no others. */
class TusService {
  private readonly running = new Map<AbortController, UploadOwner>();

  setUpload(upload: AbortController, owner: UploadOwner) {
    this.running.set(upload, owner);
  }

  removeUpload(upload: AbortController) {
    this.running.delete(upload);
  }

  /** Stops them and has the service discard them. Their callers hear no more of them. */
  abortUploadsOf(owner: UploadOwner) {
    for (const [upload, begunBy] of this.running) if (begunBy === owner) upload.abort();
  }

  abortAll() {
    for (const upload of this.running.keys()) upload.abort();
  }
}

export const tusService = new TusService();
