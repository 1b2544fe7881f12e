import { chromium } from '@playwright/test';
import { parseArgs } from 'node:util';

import { is } from '../../service/http/is';
import { cast, type Who } from '../../service/seed/users';
import { workspaceNames, type Where } from '../../service/seed/workspaces';
import { ensureApp, openSignedIn, serveApp } from './app';
import { ensureBrowser, launchOptions, phone } from './browser';

const usage = `npm run shot -- [file.png] [--as demo|…|nobody] [--workspace main|…] [--width 360] [--scheme dark]
  [--language de] [--tap "Name of a control or a text"]…`;

const regions = { en: 'US', de: 'DE', es: 'ES', fr: 'FR', it: 'IT' };

async function shoot() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      as: { type: 'string', default: 'demo' },
      workspace: { type: 'string' },
      width: { type: 'string', default: '390' },
      scheme: { type: 'string', default: 'light' },
      language: { type: 'string', default: 'en' },
      tap: { type: 'string', multiple: true, default: [] },
    },
  });
  const { as, workspace, width, scheme, language } = is.record({
    as: is.oneOf([...(Object.keys(cast) as Who[]), 'nobody']),
    workspace: is.optional(is.oneOf(Object.keys(workspaceNames) as Where[])),
    width: is.count,
    scheme: is.oneOf(['light', 'dark']),
    language: is.oneOf(['en', 'de', 'es', 'fr', 'it']),
  })(values, 'options');
  const [file = 'test-results/shot.png'] = positionals;

  ensureApp();
  ensureBrowser();
  const service = await serveApp();
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage({
    ...phone,
    viewport: { ...phone.viewport, width },
    deviceScaleFactor: 2,
    colorScheme: scheme,
    locale: `${language}-${regions[language]}`,
  });
  page.on('pageerror', error => console.error(error));

  if (as === 'nobody') await page.goto(service.url);
  else await openSignedIn(page, service, as, { workspace, language: `${language}_${regions[language]}` });
  await page.waitForLoadState('networkidle');
  for (const name of values.tap) {
    const named = page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true }));
    // The last one lies on top.
    await named.filter({ visible: true }).last().tap({ timeout: 10_000 });
    await page.waitForTimeout(800);
  }
  await page.screenshot({ path: file });
  console.log(file);
  await browser.close();
  await service.close();
}

shoot().catch((error: Error) => {
  console.error(`${error.message}\n\n${usage}`);
  process.exit(1);
});
