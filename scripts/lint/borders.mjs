// Enforces the direction of imports. It judges the resolved path, so "../.." is no way around it.
import path from 'node:path';

const app = path.resolve(import.meta.dirname, '../../app');

/** Lowest first. A file may import from its own floor and from lower ones. */
const floors = ['assets', 'device', 'i18n', 'foundation', 'core', 'kit', 'features', 'shell'];

/** Lowest first too. A feature enters only lower ones, and only through their `index.ts`. */
const features = [
  'notifications',
  'auth',
  'composer-state',
  'media-library',
  'text-editor',
  'accounts',
  'workspaces',
  'settings',
  'composer-media',
  'composer-options',
  'composer',
  'tools',
  'post-details',
  'posts',
  'analytics',
  'explore',
  'home',
];

/** All that comes down from the shell, as types: the root state and the route names. */
const sharedTypes = ['shell/root/rootReducer', 'shell/types'];

/** Libraries with a native side that only `device` may name. Those that draw the interface are free. */
const nativeLibrary = new RegExp(
  '^(expo-|@expo-google-fonts/|@sentry/|@react-native-(firebase|async-storage|community)/|@quidone/' +
    '|react-native-(blob-util|share|webview|zoom-toolkit)($|/))',
);

const inApp = file => path.relative(app, file).split(path.sep).join('/');

function placeOf(file) {
  const [floor, folder] = file.split('/');
  return floors.includes(floor) ? { floor, feature: floor === 'features' ? folder : undefined } : undefined;
}

const isAbove = (order, one, other) => order.indexOf(one) > order.indexOf(other);

function objection(file, source, isType) {
  const from = placeOf(inApp(file));
  if (!from) return undefined;
  if (from.feature && !features.includes(from.feature)) return `Give ${from.feature} its place among the features.`;
  if (!source.startsWith('.') && !source.startsWith('@/')) {
    const isFree = isType || from.floor === 'device' || !nativeLibrary.test(source);
    return isFree ? undefined : `Reach ${source} through app/device.`;
  }
  const target = inApp(
    source.startsWith('@/') ? path.join(app, source.slice(2)) : path.resolve(path.dirname(file), source),
  );
  if (isType && (sharedTypes.includes(target) || target === '../app.config')) return undefined;
  const to = placeOf(target);
  if (!to) return 'The app imports nothing from outside its floors.';
  if (isAbove(floors, to.floor, from.floor)) return `${to.floor} stands above ${from.floor}.`;
  if (!from.feature || !to.feature || from.feature === to.feature) return undefined;
  if (isAbove(features, to.feature, from.feature)) return `${to.feature} stands above ${from.feature}.`;
  return target === `features/${to.feature}` ? undefined : `Enter this feature by @/features/${to.feature}.`;
}

const borders = {
  create(context) {
    const judgeSource = (source, isType) => {
      const message = typeof source?.value === 'string' && objection(context.filename, source.value, isType);
      if (message) context.report({ node: source, message });
    };
    const judge = node => judgeSource(node.source, node.importKind === 'type' || node.exportKind === 'type');
    return {
      ImportDeclaration: judge,
      ImportExpression: judge,
      ExportNamedDeclaration: judge,
      ExportAllDeclaration: judge,
      TSImportType: node => judgeSource(node.source, true),
      CallExpression: node => node.callee.name === 'require' && judgeSource(node.arguments[0], false),
    };
  },
};

export default { meta: { name: 'house' }, rules: { borders } };
