import { incoming } from './incoming';
import type { TestBridge } from './testBridge.types';

export const createTestBridge = (): TestBridge => ({
  openLink: incoming.link.emit,
  share: incoming.share.emit,
  tapPush: incoming.pushTap.emit,
  refreshPushToken(token) {
    globalThis.deviceBridge!.pushToken = token;
    incoming.pushToken.emit(token);
  },
  crashReports: [],
  outgoingShares: [],
});
