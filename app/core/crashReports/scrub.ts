const secretWords = 'authorization|token|password|pass_?code|secret|otp_|backup_?codes|recaptcha|open_?ai_?key|cookie';

const secretField = new RegExp(
  `${secretWords}|^(code|headers|body|config|payload|form|params|query_string|http\\.(query|fragment))$`,
  'i',
);
const secretInText = new RegExp(
  `((?:(?:${secretWords})\\w*|\\bcode(?=["=]))"?\\s*[:=]\\s*)(?:"(?:\\\\.|[^"\\\\])*"|\\[[^\\]]*\\]|(?:Bearer )?[^\\s&,}]+)`,
  'gi',
);
const queryOfAddress = /(\/[^\s?#"]*)[?#][^\s"]+/g;

const MOST_LEVELS = 12;

const scrubText = (text: string) => text.replace(queryOfAddress, '$1').replace(secretInText, '$1[removed]');

/**
 * A copy without headers, bodies, queries, tokens, passwords, codes and keys. Our own reports hold none of them to
 * begin with; this is for what the crash client gathers by itself, such as addresses and the messages of errors.
 */
export function scrub<Value>(whole: Value): Value {
  // What was logged to the console arrives here as it is, circular references included: each object is walked once.
  const copies = new Map<object, unknown>();

  function copy(value: unknown, level: number, field?: string): unknown {
    if (typeof value === 'string' || value instanceof Error) return scrubText(String(value));
    if (typeof value !== 'object' || value === null) return value;
    if (level > MOST_LEVELS || copies.has(value)) return copies.get(value);
    copies.set(value, undefined);
    const harmless = Object.entries(value)
      .filter(([name]) => !secretField.test(name) && !(field === 'request' && name === 'data'))
      .map(([name, inner]) => [name, copy(inner, level + 1, name)]);
    copies.set(value, Array.isArray(value) ? harmless.map(([, element]) => element) : Object.fromEntries(harmless));
    return copies.get(value);
  }

  return copy(whole, 0) as Value;
}
