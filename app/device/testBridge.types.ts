import type { CrashReport, PushData, ShareOptions, SharedContent } from './messages.types';

/** How a test plays the phone, and sees what the app has handed to it. */
export interface TestBridge {
  openLink(url: string): void;
  share(content: SharedContent): void;
  tapPush(data: PushData): void;
  refreshPushToken(token: string): void;
  /** What the push service answers when asked for the token. None, unless a test sets one. */
  pushToken?: string;
  /** All that was handed to crash reporting, as it would leave the device. */
  crashReports: CrashReport[];
  outgoingShares: ShareOptions[];
}

declare global {
  var deviceBridge: TestBridge | undefined;
}
