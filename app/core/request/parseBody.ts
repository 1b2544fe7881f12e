const isNumber = (entry: unknown) => typeof entry === 'number';

/**
 * Takes the gaps out of lists, for every screen counts on the records that a list holds. Only where the place tells what
 * an entry is they stay: among numbers, such as the scores of a day's hours, and in the `values` of women and men.
 */
function closeGaps(value: unknown, name?: string) {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value) && value.includes(null) && !value.some(isNumber) && name !== 'values') {
    let count = 0;
    for (const entry of value) if (entry !== null) value[count++] = entry;
    value.length = count;
  }
  for (const key in value) closeGaps((value as Record<string, unknown>)[key], key);
}

/** Nothing for a body that is no JSON. */
export function parseBody(text: string): unknown {
  try {
    const body: unknown = JSON.parse(text);
    closeGaps(body);
    return body;
  } catch {
    return undefined;
  }
}
