/** In characters. Less than this is copied into each script that needs it: a request would cost more than it saves. */
const SMALLEST_SHARED_SCRIPT = 20_000;

const isLazy = dependency => Boolean(dependency.data.data.asyncType);
const sizeOf = modules => modules.reduce((size, module) => size + module.output[0].data.code.length, 0);

/** All that `root` needs without an `import()`, each with the module that brought it in. */
function reach(graph, root, alreadyThere = new Map()) {
  const importerOf = new Map(alreadyThere.has(root) ? [] : [[root, undefined]]);
  for (const module of importerOf.keys()) {
    for (const dependency of module.dependencies.values()) {
      const needed = !isLazy(dependency) && graph.get(dependency.absolutePath);
      if (needed && !importerOf.has(needed) && !alreadyThere.has(needed)) importerOf.set(needed, module);
    }
  }
  return importerOf;
}

/**
 * Shares Metro's graph (modules by path) out among scripts: `start`, and `lazy` ones. Each of those names its `users`:
 * the targets of `import()` that need it. A target's scripts and the start hold all that it needs, and nothing more.
 */
function planScripts(graph, entryPath) {
  const start = reach(graph, graph.get(entryPath));
  const dependencies = [...graph.values()].flatMap(module => [...module.dependencies.values()]);
  const targets = [...new Set(dependencies.filter(isLazy).map(each => each.absolutePath))].filter(Boolean);

  const usersOf = new Map();
  for (const target of targets) {
    for (const module of reach(graph, graph.get(target), start).keys()) {
      usersOf.set(module, [...(usersOf.get(module) ?? []), target]);
    }
  }

  const scripts = new Map();
  const scriptFor = users => {
    const key = users.join('\n');
    if (!scripts.has(key)) scripts.set(key, { users, modules: [] });
    return scripts.get(key);
  };
  for (const [module, users] of usersOf) scriptFor(users).modules.push(module);

  for (const [key, { users, modules }] of scripts) {
    if (users.length === 1 || sizeOf(modules) >= SMALLEST_SHARED_SCRIPT) continue;
    scripts.delete(key);
    for (const user of users) scriptFor([user]).modules.push(...modules);
  }
  return { start: [...start.keys()], lazy: [...scripts.values()] };
}

module.exports = { planScripts, reach };
