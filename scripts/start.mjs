// Runs the app with hot reload and the local service at one address. PORT sets the port; HOST=0.0.0.0 lets phones in.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { ensureInstalled } from './lib/install.mjs';
import { root, tool } from './lib/run.mjs';

const children = [];

function stop(code, message) {
  if (message) console.error(message);
  for (const child of children) child.removeAllListeners('exit').kill();
  process.exit(code);
}

/** Gives the port if it is free (for 0, any free port), and otherwise nothing. */
const claim = port =>
  new Promise(resolve => {
    const probe = createServer().on('error', () => resolve(undefined));
    probe.listen(port, () => {
      const taken = probe.address().port;
      probe.close(() => resolve(taken));
    });
  });

let isReady = false;

/** Until the app is up, what a child prints shows only if it fails: Metro names an address that is not the app's. */
function launch(name, [program, ...args], env) {
  const child = spawn(program, args, { cwd: root, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
  let early = '';
  child.stdout.on('data', chunk => (isReady ? process.stdout.write(chunk) : (early += chunk)));
  child.stderr.pipe(process.stderr);
  child.on('exit', () => stop(1, `${isReady ? '' : early}${name} has ended.`));
  children.push(child);
}

/** Waits for the page and has its script built, so that the first visit is quick. */
async function warmUp(address) {
  const deadline = Date.now() + 180_000;
  while (Date.now() < deadline) {
    const page = await fetch(address, { headers: { accept: 'text/html' } }).catch(() => undefined);
    if (page?.ok) {
      const [, script] = /<script src="([^"]+)"/.exec(await page.text()) ?? [];
      const bundle = script && (await fetch(new URL(script.replaceAll('&amp;', '&'), address)));
      return bundle && bundle.arrayBuffer();
    }
    await sleep(300);
  }
  return stop(1, 'The app did not come up within three minutes.');
}

await ensureInstalled();
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
// A signal sent to npm alone ends the shell between it and this script, and never arrives here.
const parent = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === parent || stop(0), 500);

const { PORT, HOST } = process.env;
if (PORT && !(/^\d+$/.test(PORT) && Number(PORT) < 65536)) stop(1, `PORT must be a port number, not "${PORT}".`);
const port = PORT ? await claim(Number(PORT)) : ((await claim(3000)) ?? (await claim(0)));
if (!port) stop(1, `Port ${PORT} is in use. Choose another one with PORT.`);
const metroPort = await claim(0);

console.log('…  building the app (the first time takes a minute or two)');
launch('Metro', tool('expo', 'start', '--port', `${metroPort}`), {
  // With CI set, Metro would watch no files.
  CI: undefined,
  // A `.env` holds a release's settings, which would send the demo's sign-in to the real service.
  EXPO_NO_DOTENV: '1',
  EXPO_OFFLINE: '1',
  // Otherwise, Expo downloads a desktop debugger, in a process that outlives it.
  EXPO_UNSTABLE_HEADLESS: '1',
});
launch('The local service', tool('tsx', 'watch', '--clear-screen=false', 'service/start.ts'), {
  PORT: `${port}`,
  METRO: `${metroPort}`,
});

const address = `http://${!HOST || HOST === '0.0.0.0' ? 'localhost' : HOST}:${port}`;
await warmUp(address).catch(error => stop(1, `The app could not be built: ${error.message}`));
isReady = true;

const { email, password } = JSON.parse(readFileSync(path.join(root, 'service/seed/demo.json'), 'utf8'));
console.log(`
  Kavori runs at ${address}
  Press          "Social Media Scheduler" on the welcome screen
  Sign in as     ${email}  with the password  ${password}

  More users, mails and codes are on its page /local. Tests reach this build with METRO=${metroPort}. Ctrl+C ends it.
`);
