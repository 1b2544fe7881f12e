// Tests the linter on a small project of its own: if a rule has stopped working, the real project just looks clean.
const { spawnSync } = require('node:child_process');
const { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');

const root = path.join(__dirname, '..');

const cases = [
  ['features/home', "import { a } from '@/features/posts';", undefined],
  ['features/home', "import { a } from '../posts/slice';", 'Enter this feature by @/features/posts.'],
  ['features/posts', "import { a } from '@/features/home';", 'home stands above posts.'],
  ['features/posts', "import type { A } from '../home';", 'home stands above posts.'],
  ['features/posts', "export { a } from '@/kit/../features/home';", 'home stands above posts.'],
  ['features/posts', "import('@/features/home');", 'home stands above posts.'],
  ['features/posts', "require('@/features/home');", 'home stands above posts.'],
  ['features/posts', "type A = import('@/features/home').A;", 'home stands above posts.'],
  ['features/posts', "import { Image } from 'expo-image';", 'Reach expo-image through app/device.'],
  ['features/novel', "import { a } from '@/kit';", 'Give novel its place among the features.'],
  ['kit', "import { a } from '@/features/auth';", 'features stands above kit.'],
  ['core', "import type { A } from '@/shell/types';", undefined],
  ['core', "import { a } from '@/shell/types';", 'shell stands above core.'],
];

test('imports run only downwards, in whatever way they are written', () => {
  const house = mkdtempSync(path.join(tmpdir(), 'house-'));
  try {
    for (const own of ['.oxlintrc.json', 'scripts/lint']) {
      cpSync(path.join(root, own), path.join(house, own), { recursive: true });
    }
    cases.forEach(([folder, line], index) => {
      mkdirSync(path.join(house, 'app', folder), { recursive: true });
      writeFileSync(path.join(house, 'app', folder, `${index}.ts`), line);
    });
    const linter = path.join(root, 'node_modules/oxlint/bin/oxlint');
    const { stdout } = spawnSync(process.execPath, [linter, '-f', 'json', 'app'], { cwd: house, encoding: 'utf8' });
    const objections = JSON.parse(stdout).diagnostics.filter(({ code }) => code === 'house(borders)');
    const messageFor = index => objections.find(({ filename }) => path.basename(filename) === `${index}.ts`)?.message;

    expect(cases.map(([folder, line], index) => [folder, line, messageFor(index)])).toEqual(cases);
  } finally {
    rmSync(house, { recursive: true });
  }
});
