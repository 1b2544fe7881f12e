import { chromium } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const { env } = process;

/** The headless shell first: it needs little more than half the processor time. */
const commands = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];
const macApps = ['Google Chrome', 'Chromium', 'Microsoft Edge'];
const windowsApps = ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'];

const under = (folders: (string | undefined)[], name: string) =>
  folders.flatMap(folder => (folder ? [path.join(folder, name)] : []));

const findBrowser = () =>
  [
    env.CHROME_PATH,
    ...commands.flatMap(name => under((env.PATH ?? '').split(path.delimiter), name)),
    ...macApps.map(name => `/Applications/${name}.app/Contents/MacOS/${name}`),
    ...windowsApps.flatMap(name => under([env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA], name)),
    chromium.executablePath(),
  ].find(file => file && existsSync(file));

const attempt = (program: string, ...args: string[]) =>
  spawnSync(program, args, { stdio: 'inherit', timeout: 300_000, env: { ...env, DEBIAN_FRONTEND: 'noninteractive' } });

/** The browser that the user has; else one installed by the system's packages, as root, or by Playwright. */
export function ensureBrowser(): string {
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('…  installing Chromium');
    attempt('apt-get', 'update', '-qq');
    for (const name of ['chromium-headless-shell', 'chromium']) {
      if (!findBrowser()) attempt('apt-get', 'install', '-y', '-qq', '--no-install-recommends', name);
    }
  }
  if (!findBrowser()) {
    attempt(process.execPath, require.resolve('@playwright/test/cli'), 'install', '--no-shell', 'chromium');
  }
  const browser = findBrowser();
  if (browser) return browser;
  console.error('No Chrome or Chromium found: install one (npx playwright install chromium) or set CHROME_PATH.');
  return process.exit(1);
}

export const launchOptions = () => ({
  executablePath: findBrowser(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--disable-quic'],
});

export const phone = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  locale: 'en-US',
  // Not the seeded users' zone (Europe/Berlin), so that a date shown in the device's zone stands out.
  timezoneId: 'America/New_York',
};
