// Runs the service by itself: with the app of a running Metro (METRO), else with the export (APP_DIR or dist/web).
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { startService, type Service } from '.';
import { restoreSessions, savedSessions } from './state/sessions';

const { PORT, HOST, METRO, APP_DIR } = process.env;

const sessionsFile = path.join(__dirname, '../.cache/sessions.json');

/** Each edit of the service restarts it. Whoever was signed in stays so. */
function keepSessions({ db }: Service) {
  try {
    restoreSessions(db, JSON.parse(readFileSync(sessionsFile, 'utf8')));
  } catch {
    // The first start.
  }
  for (const signal of ['SIGTERM', 'SIGINT'] as const) {
    process.on(signal, () => {
      mkdirSync(path.dirname(sessionsFile), { recursive: true });
      writeFileSync(sessionsFile, JSON.stringify(savedSessions(db)));
      process.exit(0);
    });
  }
}

async function start() {
  const service = await startService({
    port: Number(PORT || 3000),
    host: HOST || undefined,
    metro: Number(METRO) || undefined,
    app: APP_DIR || undefined,
    jobTime: 2000,
    onMail: ({ to, text }) => console.log(`Mail to ${to}: ${text}`),
  });
  keepSessions(service);
  console.log(`The local service listens at ${service.url}`);
}

start().catch((error: Error) => {
  console.error(`The local service could not start: ${error.message}`);
  process.exit(1);
});
