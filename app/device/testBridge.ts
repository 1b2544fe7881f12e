import { incoming } from './incoming';
import type { TestBridge } from './testBridge.types';

export const createTestBridge = (): TestBridge => ({
  openLink: incoming.link.emit,
  share: incoming.share.emit,
  tapPush: incoming.pushTap.emit,
  refreshPushToken: incoming.pushToken.emit,
  crashReports: [],
  outgoingShares: [],
});

/** There only under test: in a browser build that is not for production, and in the logic tests. */
export const testBridge = () => globalThis.deviceBridge;
