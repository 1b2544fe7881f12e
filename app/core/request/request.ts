import type { LocalFile } from '@/device/types';
import type { RequestType } from '../actionTypes';
import type { HttpAnswer, JobAnswer, RequestAction, RequestFor, RequestRecord } from './types';

type Arguments<Extra, Asked = RequestRecord> = [
  type: RequestType,
  record: Asked,
  ...([Extra] extends [undefined] ? [] : [additionalParameters: Extra]),
];

const requestAction = <Extra>(
  ...[type, record, additionalParameters]: Arguments<Extra>
): RequestAction<never, Extra> => ({
  type,
  payload: { request: record, additionalParameters: additionalParameters as Extra },
});

/** A call whose answer has the body `Data`. */
export const request: <Data = unknown, Extra = undefined>(
  ...args: Arguments<Extra, RequestFor<NoInfer<Data>>>
) => RequestAction<HttpAnswer<Data>, Extra> = requestAction;

/** A call that the service answers with a job: the result comes when the job ends, with what it made in `payload`. */
export const jobRequest: <Payload = unknown, Extra = undefined, Data = unknown>(
  ...args: Arguments<Extra>
) => RequestAction<JobAnswer<Payload, Data>, Extra> = (type, record, ...extra) =>
  requestAction(type, { ...record, isJob: true }, ...extra);

/** What the service wants in place of a missing picture. */
export const NO_PICTURE = 'null';

/** The service wants this name and type whatever the image really is. */
export const picturePart = (picture?: { uri?: string | null } | null): LocalFile | string =>
  picture?.uri ? { uri: picture.uri, name: 'png', type: 'image/jpeg' } : NO_PICTURE;
