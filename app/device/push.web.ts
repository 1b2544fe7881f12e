import { incoming } from './incoming';
import { testBridge } from './testBridge';

// The browser gets no push messages but those that a test plays.

export const hasPushPermission = async () => true;

export async function requestPushPermission() {}

export const getPushToken = async () => testBridge()?.pushToken ?? '';

export async function deletePushToken() {
  const bridge = testBridge();
  if (bridge?.pushToken) bridge.pushToken += ' anew';
}

export const onPushTokenRefresh = incoming.pushToken.listen;

export const onPushTap = incoming.pushTap.listen;

export const showForegroundMessages = () => () => {};

export async function clearPushBadge() {}

export async function dismissPushMessages() {}
