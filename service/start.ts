// Runs the service by itself: with the app of a running Metro (METRO), else with the export (APP_DIR or dist/web).
import { startService } from '.';

const { PORT, HOST, METRO, APP_DIR } = process.env;

startService({
  port: Number(PORT || 3000),
  host: HOST || undefined,
  metro: Number(METRO) || undefined,
  app: APP_DIR || undefined,
  jobTime: 2000,
  onMail: ({ to, text }) => console.log(`Mail to ${to}: ${text}`),
}).then(
  ({ url }) => console.log(`The local service listens at ${url}`),
  (error: Error) => {
    console.error(`The local service could not start: ${error.message}`);
    process.exit(1);
  },
);
