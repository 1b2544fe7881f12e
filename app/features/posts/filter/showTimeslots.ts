import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';

export const readShowTimeslots = async () => (await getAsyncStorageData(asyncStorageKeys.showTimeslots)) !== false;

export const storeShowTimeslots = (isShown: boolean) => setAsyncStorageData(asyncStorageKeys.showTimeslots, isShown);
