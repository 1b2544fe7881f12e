export const appVersion = '1.0.0';
export const buildNumber = '1';
export const getDeviceId = async () => 'test-device';
export const getDeviceUserAgent = async () => 'Test agent';
