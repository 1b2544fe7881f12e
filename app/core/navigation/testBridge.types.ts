/** How a browser test opens a route by its name, and sees what is open. */
export interface NavigationBridge {
  navigate(name: string, params?: object): void;
  /** The innermost route in front. */
  currentRoute(): { name: string; params?: object } | undefined;
  /** The names in the root stack, from the bottom up. */
  openRoutes(): string[];
}

declare global {
  var navigationBridge: NavigationBridge | undefined;
}
