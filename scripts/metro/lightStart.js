const path = require('node:path');

const { reach } = require('./planScripts');

/** What the start must do without. Add a new library here if it weighs more than some 20 kB. */
const heavy = [
  '@sentry',
  '@shopify/flash-list',
  '@swmansion/react-native-bottom-sheet',
  'expo-video',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-sortables',
  'react-native-web/dist/index.js',
  'react-native-worklets',
  'tus-js-client',
].map(name => path.normalize(`/node_modules/${name}`));

/** Fails the browser's build when this file of the start imports a heavy library, and says by which way. */
function refuseHeavyStart(graph, file) {
  const importerOf = reach(graph, graph.get(file));
  const found = [...importerOf.keys()].find(module => heavy.some(folder => module.path.includes(folder)));
  if (!found) return;

  const way = [];
  for (let module = found; module; module = importerOf.get(module)) way.unshift(path.relative('.', module.path));
  throw new Error(`A heavy library would load at the start. Put an import() on this way:\n  ${way.join('\n  → ')}`);
}

module.exports = { refuseHeavyStart };
