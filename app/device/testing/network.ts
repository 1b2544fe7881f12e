import { createChannel } from '../channel';

const changes = createChannel<boolean>();
let connected = true;

export const isOnline = async () => connected;

export function watchConnection(listener: (online: boolean) => void) {
  listener(connected);
  return changes.listen(listener);
}

export function playConnection(online: boolean) {
  if (online === connected) return;
  connected = online;
  changes.emit(online);
}
