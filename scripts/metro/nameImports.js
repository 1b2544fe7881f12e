// Babel's half of pastIndexFiles.js: `import { Text } from '@/foundation/kit'` becomes `… from '@/foundation/kit?Text'`.
const fs = require('node:fs');
const path = require('node:path');

const app = path.resolve(__dirname, '../../app');

function isIndex(source, importer) {
  if (!importer.startsWith(app + path.sep)) return false;
  if (source.startsWith('@/')) return fs.existsSync(path.join(app, source.slice(2), 'index.ts'));
  return source.startsWith('.') && fs.existsSync(path.join(importer, '..', source, 'index.ts'));
}

module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(declaration, { filename }) {
      const { source, specifiers } = declaration.node;
      const areAllNamed = specifiers.length > 0 && specifiers.every(each => types.isImportSpecifier(each));
      if (!areAllNamed || !isIndex(source.value, filename)) return;
      declaration.replaceWithMultiple(
        specifiers.map(each =>
          types.importDeclaration([each], types.stringLiteral(`${source.value}?${each.imported.name}`)),
        ),
      );
    },
  },
});
