// Expo's export for the browser moves whatever two lazy screens share into one script that the page loads at its start,
// which in an app of many screens is nearly every library. Here Expo still writes each script, but `planScripts` says
// what goes into it, and `importLazily` fetches a screen's scripts side by side.
const path = require('node:path');

const { refuseHeavyStart } = require('./lightStart');
const { planScripts } = require('./planScripts');

const welcomeScreen = path.resolve(__dirname, '../../app/features/auth/screens/WelcomeAndToolsScreen.tsx');

const madeUp = (name, type, code, dependencies = []) => ({
  path: name,
  dependencies: new Map(dependencies.map(({ path }) => [path, { absolutePath: path, data: { data: {} } }])),
  getSource: () => Buffer.from(code),
  output: [{ type, data: { code, lineCount: 1, map: [] } }],
});

const splitScripts = serialize => async (entryPath, preModules, graph, options) => {
  const { platform, customTransformOptions } = graph.transformOptions;
  if (platform !== 'web' || !options.serializerOptions?.exporting) {
    return serialize(entryPath, preModules, graph, options);
  }
  for (const file of [entryPath, welcomeScreen]) refuseHeavyStart(graph.dependencies, file);

  const write = (entry, before, modules, ownOptions) =>
    serialize(
      entry,
      before,
      { ...graph, dependencies: new Map(modules.map(module => [module.path, module])) },
      {
        ...options,
        ...ownOptions,
        // Together these keep Expo from splitting, and from looking for the targets of `import()`.
        serializerOptions: { ...options.serializerOptions, splitChunks: false },
        includeAsyncPaths: true,
        sourceUrl: undefined,
      },
    );

  const { start, lazy } = planScripts(graph.dependencies, entryPath);
  const written = [];
  const addressesById = {};
  for (const { users, modules } of lazy) {
    // Expo writes what one module leads to, and names the script after it. This one is never run.
    const name = path.join(options.projectRoot, users.length > 1 ? 'shared' : path.parse(users[0]).name);
    const list = madeUp(name, 'js/module', '__d(function(){});', modules);
    const result = await write(name, [], [list, ...modules], { runModule: false });
    const script = result.artifacts.find(({ type }) => type === 'js');
    script.metadata.isAsync = true;
    written.push(result);
    for (const user of users) {
      const id = options.createModuleId(user, { platform, environment: 'client' });
      (addressesById[id] ??= []).push(`${customTransformOptions.baseUrl ?? ''}/${script.filename}`);
    }
  }

  const table = madeUp('lazyScripts', 'js/script/virtual', `var __lazyScripts=${JSON.stringify(addressesById)};`);
  written.unshift(await write(entryPath, [...preModules, table], start));
  return { artifacts: written.flatMap(each => each.artifacts), assets: written.flatMap(each => each.assets) };
};

module.exports = { splitScripts };
