import { checkForNewAppVersion } from './versions';

test.each([
  ['2.4.0.118', '2.5.0', '2.0.0', 'outdated'],
  ['2.4.0.118', '2.4.0', '2.4.0', 'current'],
  ['2.4.0.0', '2.4', '2.4', 'current'],
  ['2.4.0.118', '2.5.0', '2.4.0.119', 'forced'],
  ['2.10.0.5', '2.9', '2.9', 'current'],
  ['2.9.0.5', '2.10', '2.10', 'forced'],
  ['2.4.0.118', '2.5.0', '', 'current'],
  ['2.4.0.118', '', '2.0.0', 'current'],
])('%s with latest "%s" and minimum "%s" is %s', (running, latest, minimum, verdict) => {
  const release = { latest: { ios: latest, android: '99', title: '' }, minimum: { ios: minimum, android: '99' } };
  expect(checkForNewAppVersion(running, release, 'ios')).toBe(verdict);
});

test('half a release record decides nothing', () => {
  expect(checkForNewAppVersion('1.0', { minimum: { ios: '2', android: '2' } }, 'ios')).toBe('unknown');
});
