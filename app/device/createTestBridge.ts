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
