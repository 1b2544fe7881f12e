import { ensureApp } from './app';
import { ensureBrowser } from './browser';

// Playwright wants a default export here. The workers read the config afresh, and so find what this has installed.
export default function setup() {
  ensureApp();
  ensureBrowser();
}
