// Prettier sorts the text tables, so a new text may stand anywhere in its section.
import { parsers as babel } from 'prettier/plugins/babel';

const byName = (one, other) => (one.key.value < other.key.value ? -1 : 1);

function sort({ properties = [] }) {
  properties.sort(byName).forEach(({ value }) => sort(value));
}

async function parse(text, options) {
  const file = await babel.json.parse(text, options);
  if (/[\\/]i18n[\\/]tables[\\/]/.test(options.filepath)) sort(file.node);
  return file;
}

export const parsers = { json: { ...babel.json, parse } };
