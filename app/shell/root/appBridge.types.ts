/** What a browser test can do in the app without pressing a control. `deviceBridge` plays what comes from the phone. */
export interface AppBridge {
  navigate(name: string, params?: object): void;
  /** The innermost route in front. */
  currentRoute(): { name: string; params?: object } | undefined;
  /** The names in the root stack, from the bottom up. */
  openRoutes(): string[];
  dispatch(action: { type: string; payload?: unknown }): void;
  /** As the button of a network does: from now on the app waits for a link of that kind. */
  openAuthSession(kind: 'login' | 'connect' | 'reconnect', url: string, accountId?: number): Promise<void>;
}

declare global {
  var appBridge: AppBridge | undefined;
}
