import { ensureApp } from './app';
import { ensureBrowser } from './browser';

// Playwright wants this one as a default export. The workers read the config afresh and so find what it installed.
export default function setup() {
  ensureApp();
  ensureBrowser();
}
