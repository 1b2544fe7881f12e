type Fields = Record<string, unknown>;

const isNumber = (value: unknown) => typeof value === 'number';

/** The lists of which one entry is chosen, each with the field that holds that entry's index. */
const placeOfChosen: Partial<Record<string, string>> = { thumbnails: 'default_thumbnail', images: 'default_image' };

/**
 * Removes `null` from lists, because every screen expects a list to hold records. It stays only where an entry's
 * position has a meaning: among numbers, such as the scores of a day's hours, and in the `values` of women and men.
 */
function closeGaps(value: unknown, name = '', record: Fields = {}) {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value) && value.includes(null) && !value.some(isNumber) && name !== 'values') {
    const place = placeOfChosen[name] ?? '';
    const chosen = record[place];
    if (isNumber(chosen)) record[place] = chosen - value.slice(0, chosen).filter(entry => entry === null).length;
    let count = 0;
    for (const entry of value) if (entry !== null) value[count++] = entry;
    value.length = count;
  }
  const fields = value as Fields;
  for (const key in fields) closeGaps(fields[key], key, fields);
}

/** Gives nothing for a body that is not JSON. */
export function parseBody(text: string): unknown {
  try {
    const body: unknown = JSON.parse(text);
    closeGaps(body);
    return body;
  } catch {
    return undefined;
  }
}
