/** Exists only under test: in a browser build that is not for production, and in the logic tests. */
export const testBridge = () => globalThis.deviceBridge;
