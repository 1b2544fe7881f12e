import { registerRootComponent } from 'expo';
import { App } from '@/core/root/App';
import { startDevice } from '@/device/start';

startDevice();
registerRootComponent(App);
