const { buildSync } = require('esbuild');
const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const sources = path.join(__dirname, '../../app/device/imageEditor/page');
const target = path.join(__dirname, '../../.cache/imageEditorPage.json');

/** Makes one HTML text of the image editor's page, and gives the file that holds it. After a change, restart Metro. */
module.exports = function buildImageEditorPage() {
  const [script] = buildSync({
    entryPoints: [path.join(sources, 'main.ts')],
    bundle: true,
    minify: true,
    write: false,
    target: ['safari16', 'chrome90'],
  }).outputFiles;
  const frame = readFileSync(path.join(sources, 'page.html'), 'utf8').replace(/\s+/g, ' ');
  // Through a function: in a replacement text, "$" has a meaning.
  const content = JSON.stringify({ html: frame.replace('<!-- script -->', () => `<script>${script.text}</script>`) });

  // Unchanged, the file isn't written again: another build may be reading it.
  if (!existsSync(target) || readFileSync(target, 'utf8') !== content) {
    mkdirSync(path.dirname(target), { recursive: true });
    writeFileSync(target, content);
  }
  return target;
};
