// Holds the direction of imports. It judges the resolved path, so "../.." is no way around it.
import path from 'node:path';

const app = path.resolve(import.meta.dirname, '../../app');

/** Lowest first. A file belongs to the longest folder that holds it, and may import its own layer and lower ones. */
const layers = [
  ['assets'],
  ['device'],
  ['i18n'],
  ['foundation'],
  ['core'],
  ['foundation/kit'],
  ['features'],
  ['core/navigation', 'core/root'],
];

/** Libraries with a native side that only `device` may name. Those that draw the interface are free. */
const nativeLibrary = new RegExp(
  '^(expo-|@expo-google-fonts/|@sentry/|@react-native-(firebase|async-storage|community)/|@quidone/' +
    '|react-native-(blob-util|share|webview|zoom-toolkit)($|/))',
);

const inApp = file => path.relative(app, file).split(path.sep).join('/');

function placeOf(file) {
  const holders = layers.flatMap((folders, rank) =>
    folders.filter(folder => `${file}/`.startsWith(`${folder}/`)).map(folder => ({ folder, rank })),
  );
  const place = holders.sort((a, b) => b.folder.length - a.folder.length)[0];
  return place && { ...place, feature: place.folder === 'features' ? file.split('/')[1] : undefined };
}

function objection(file, source) {
  const from = placeOf(inApp(file));
  if (!from) return undefined;
  if (!source.startsWith('.') && !source.startsWith('@/')) {
    return nativeLibrary.test(source) && from.folder !== 'device' ? `Reach ${source} through app/device.` : undefined;
  }
  const target = source.startsWith('@/') ? source.slice(2) : inApp(path.resolve(path.dirname(file), source));
  const to = placeOf(target);
  if (!to) return 'The app imports nothing from outside its layers.';
  if (to.rank > from.rank) return `${from.folder} may import only types from ${to.folder}.`;
  const entersFeature = from.feature && to.feature && from.feature !== to.feature;
  if (entersFeature && target !== `features/${to.feature}`) return `Enter this feature by @/features/${to.feature}.`;
  return undefined;
}

const borders = {
  create(context) {
    const judge = node => {
      if (node.importKind === 'type' || node.exportKind === 'type' || typeof node.source?.value !== 'string') return;
      const message = objection(context.filename, node.source.value);
      if (message) context.report({ node: node.source, message });
    };
    return {
      ImportDeclaration: judge,
      ImportExpression: judge,
      ExportNamedDeclaration: judge,
      ExportAllDeclaration: judge,
    };
  },
};

export default { meta: { name: 'house' }, rules: { borders } };
