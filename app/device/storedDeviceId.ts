import { secureStore } from './secureStore';

const key = 'deviceId';
let lookUp: Promise<string> | undefined;

async function readOrCreate(createId: () => string) {
  const stored = await secureStore.get(key);
  if (stored) return stored;
  const id = createId();
  await secureStore.set(key, id);
  return id;
}

/** For platforms that give no id of their own. Callers that ask together share one look-up, and so one id. */
export function storedDeviceId(createId: () => string) {
  lookUp ??= readOrCreate(createId).finally(() => (lookUp = undefined));
  return lookUp;
}
