import { defaultSettings } from '../../../app.config';

export const settings = { ...defaultSettings };

export const serviceOrigin = 'http://service.test';
