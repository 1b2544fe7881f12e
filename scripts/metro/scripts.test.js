const { refuseHeavyStart } = require('./lightStart');
const { planScripts } = require('./planScripts');

/** `{ '/a': ['/b', 'lazy /c'] }` as Metro's graph. What lies in node_modules is large. */
function graphOf(imports) {
  const dependencyOn = text => ({
    absolutePath: text.replace('lazy ', ''),
    data: { data: { asyncType: text.startsWith('lazy ') ? 'async' : null } },
  });
  const moduleAt = (path, needs) => ({
    path,
    dependencies: new Map(needs.map(text => [text, dependencyOn(text)])),
    output: [{ data: { code: 'x'.repeat(path.includes('node_modules') ? 100_000 : 100) } }],
  });
  return new Map(Object.entries(imports).map(([path, needs]) => [path, moduleAt(path, needs)]));
}

const list = '/node_modules/@shopify/flash-list/index';
const app = {
  '/index': ['/text', 'lazy /posts', 'lazy /media', 'lazy /settings', 'lazy /text'],
  '/posts': ['/text', '/chip', list, 'lazy /details'],
  '/media': [list, '/details'],
  '/settings': ['/chip'],
  '/details': ['/chip', 'lazy /posts'],
  '/chip': ['/text'],
  '/text': [],
  [list]: [],
};
const pathsOf = modules => modules.map(({ path }) => path).sort();

test.each([
  ['/posts', ['/chip', list, '/posts']],
  ['/media', ['/chip', '/details', '/media', list]],
  ['/settings', ['/chip', '/settings']],
  ['/details', ['/chip', '/details']],
  ['/text', []],
])('import(%s) fetches just what the start lacks', (target, expected) => {
  const scripts = planScripts(graphOf(app), '/index').lazy.filter(({ users }) => users.includes(target));
  expect(pathsOf(scripts.flatMap(({ modules }) => modules))).toEqual(expected);
});

test('a library that two screens share stays out of the start, and is fetched once', () => {
  const { start, lazy } = planScripts(graphOf(app), '/index');
  expect(pathsOf(start)).toEqual(['/index', '/text']);
  expect(lazy.filter(({ modules }) => pathsOf(modules).includes(list))).toHaveLength(1);
});

test('a heavy library is refused only where the start imports it, and the way to it is named', () => {
  expect(() => refuseHeavyStart(graphOf(app), '/index')).not.toThrow();
  expect(() => refuseHeavyStart(graphOf({ ...app, '/text': [list] }), '/index')).toThrow(/index.+text.+flash-list/s);
});
