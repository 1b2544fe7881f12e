const path = require('node:path');

const { reach } = require('./planScripts');

/** What no first screen needs. Add a library here when it is installed, if it weighs more than some 20 kB. */
const heavy = [
  '@sentry',
  '@shopify/flash-list',
  '@swmansion/react-native-bottom-sheet',
  'expo-video',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-sortables',
  'react-native-worklets',
  'tus-js-client',
].map(name => path.normalize(`/node_modules/${name}/`));

/** Fails the browser's build when the start imports a heavy library, and says by which way. */
function refuseHeavyStart(graph, entryPath) {
  const importerOf = reach(graph, graph.get(entryPath));
  const found = [...importerOf.keys()].find(module => heavy.some(folder => module.path.includes(folder)));
  if (!found) return;

  const way = [];
  for (let module = found; module; module = importerOf.get(module)) way.unshift(path.relative('.', module.path));
  throw new Error(`A heavy library would load at the start. Put an import() on this way:\n  ${way.join('\n  → ')}`);
}

module.exports = { refuseHeavyStart };
