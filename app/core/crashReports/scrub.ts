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

function scrubValue(value: unknown, level: number, field?: string): unknown {
  if (typeof value === 'string') return scrubText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (level > MOST_LEVELS) return undefined;
  if (value instanceof Error) return scrubText(String(value));
  if (Array.isArray(value)) return value.map(element => scrubValue(element, level + 1));
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !secretField.test(name) && !(field === 'request' && name === 'data'))
      .map(([name, inner]) => [name, scrubValue(inner, level + 1, name)]),
  );
}

/**
 * A copy without headers, bodies, queries, tokens, passwords, codes and keys. Our own reports hold none of them to
 * begin with; this is for what the client gathers by itself, such as addresses and the messages of errors.
 */
export const scrub = <Value>(value: Value) => scrubValue(value, 0) as Value;
