import { registerRootComponent } from 'expo';
import { App } from '@/core/root/App';

registerRootComponent(App);
