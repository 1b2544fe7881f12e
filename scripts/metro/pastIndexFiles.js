// Metro bundles whole files, so one name from an `index.ts` would bring along all that the index re-exports.
// In the browser's build an import therefore goes straight to the file that has the name. Babel adds the name to the
// request (nameImports.js), and the resolver looks it up: Babel's results are cached, and would outlive a changed index.
const fs = require('node:fs');
const path = require('node:path');

const read = file => fs.readFileSync(file, 'utf8');

/** Nothing for a name that the index defines or renames: the index itself then serves it. */
function sourceOfName(index, name, fileOf) {
  const definition = new RegExp(`^export (const|class|(async )?function) ${name}\\b`, 'm');
  const reExports = [...read(index).matchAll(/^export (?:\{([^}]*)\}|\*) from '([^']+)'/gm)];
  return reExports.find(([, names, source]) =>
    names === undefined ? definition.test(read(fileOf(source))) : names.split(',').some(each => each.trim() === name),
  )?.[2];
}

/** Takes any request; `resolve` gets it without the name. */
function resolveNamedImport(resolve, context, request, platform) {
  const [, plain = request, name] = /^(.+)\?(\w+)$/.exec(request) ?? [];
  const found = resolve(context, plain, platform);
  if (!name || path.basename(found.filePath ?? '') !== 'index.ts') return found;

  const inIndex = { ...context, originModulePath: found.filePath };
  const source = sourceOfName(found.filePath, name, each => resolve(inIndex, each, platform).filePath);
  return source ? resolveNamedImport(resolve, inIndex, `${source}?${name}`, platform) : found;
}

module.exports = { resolveNamedImport };
