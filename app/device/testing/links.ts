import { device } from './state';

export { onIncomingLink, openAppSettings } from '../links.web';

export async function openInSystem(url: string) {
  device.opened.push({ by: 'system', url });
}
