// What `import()` calls in the browser's build. It runs in the page; `splitScripts` writes the table.
// Expo's own knows one script for each module, and takes a module that is defined for one whose needs are all there.
module.exports = async function importLazily(id, developmentPaths) {
  const addresses = globalThis.__lazyScripts?.[id] ?? [developmentPaths?.[id] ?? []].flat();
  await Promise.all(addresses.map(address => globalThis.__loadBundleAsync(address)));
  return require.importAll(id);
};
