import type { Page } from '@playwright/test';
import { existsSync } from 'node:fs';
import path from 'node:path';

import { keychainKeys } from '@/foundation/tables/storageKeys';

import { startService, type Service } from '../../service';
import { seededUser, type Who } from '../../service/seed/users';
import { seededWorkspace, type Where } from '../../service/seed/workspaces';
import { openSession } from '../../service/state/sessions';

const metro = Number(process.env.METRO) || undefined;
const app = process.env.APP_DIR || path.join(__dirname, '../../dist/web');

export function ensureApp() {
  if (metro || existsSync(path.join(app, 'index.html'))) return;
  console.error('There is no app to open: run "npm run build:web", or name the port of a running Metro in METRO.');
  process.exit(1);
}

/** A service of its own that serves the app: from the Metro at port METRO, else from APP_DIR or dist/web. */
export const serveApp = () => startService({ metro, app });

export interface SignInOptions {
  /** In place of the user's current one. */
  workspace?: Where;
  /** Of the profile, such as "de_DE". */
  language?: string;
}

/** Starts the app as after an earlier sign-in. The storage is filled once, so a sign-out outlasts a reload. */
export async function openSignedIn(page: Page, { db, url }: Service, who: Who, options: SignInOptions = {}) {
  const user = seededUser(db, who);
  if (options.workspace) user.workspace = seededWorkspace(db, options.workspace).id;
  if (options.language) user.settings.language = options.language;
  const { accessToken, refreshToken } = openSession(db, user);
  const workspaceId = user.workspace?.toString();

  const entries = {
    [`insecure:${keychainKeys.authorizationToken}`]: accessToken,
    [`insecure:${keychainKeys.refreshToken}`]: refreshToken,
    ...(workspaceId && { [`insecure:${keychainKeys.kavoriWorkspaceId}`]: workspaceId }),
    'local:isSignedIn': 'true',
    'local:root': JSON.stringify({ version: 1, auth: { isSignedIn: true, workspaceId } }),
  };
  // Any page of the same origin will do; the app itself would read the storage too early.
  await page.goto(`${url}/local`);
  await page.evaluate(stored => {
    localStorage.clear();
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  }, entries);
  await page.goto(url);
  return user;
}
