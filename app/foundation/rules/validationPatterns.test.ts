import { exactly, validationPatterns } from './validationPatterns';

test.each([
  ['email', 'ada.lovelace@example.co', true],
  ['email', '"ada lovelace"@example.com', true],
  ['email', 'ada.lovelace@example.c', false],
  ['email', 'ada lovelace@example.com', false],
  ['email', 'ada@example', false],
  ['fieldNotEmpty', ' a ', true],
  ['fieldNotEmpty', '', false],
  // Long enough to hang for good with a pattern that backtracks.
  ['fieldNotEmpty', ' \n'.repeat(30), false],
  ['url', 'see example.com for more', true],
  ['url', 'no address here', false],
] as const)('%s on %j is %s', (name, text, verdict) => {
  expect(validationPatterns[name].test(text)).toBe(verdict);
});

test('a repeated password must be the same text, whatever signs it holds', () => {
  const password = 'a.b*(c|[d]\\$';
  const verdicts = [password, `${password}!`, password.replace('.', 'x')].map(text => exactly(password).test(text));
  expect(verdicts).toEqual([true, false, false]);
});
