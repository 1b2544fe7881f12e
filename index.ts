import { registerRootComponent } from 'expo';
import { App } from './app/shell/root/App';
import { startDevice } from '@/device/start';

startDevice();
registerRootComponent(App);
