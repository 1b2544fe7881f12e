import type { TransferAnswer } from '@/device/types';
import { uploadTexts } from './texts';

/** An upload has ended badly; the message is for the user. */
export class UploadFailure extends Error {
  constructor(
    message = uploadTexts.failed,
    readonly answer?: Pick<TransferAnswer, 'status' | 'text'>,
    /** The file has arrived whole, and the service could make no media of it. */
    readonly afterTransfer = false,
  ) {
    super(message);
  }
}
