import { AppStrings, translate } from '@/i18n';
import { currentBanner, hideNetInfo, showError, showNetInfo, showSuccess } from '.';

const mayHaveGoneThrough = translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH);

const shown = () => currentBanner.get()?.message;

beforeEach(() => {
  jest.useFakeTimers();
  hideNetInfo();
});

test.each([
  ['an error', () => showError('Text'), 3000],
  ['an error with a duration of 0', () => showError('Text', undefined, 0), 3000],
  ['an error with a duration', () => showError('Text', undefined, 5000), 5000],
  ['what a lost answer leaves open', () => showError(mayHaveGoneThrough), 10_000],
  ['a success', () => showSuccess('Text'), 4000],
])('%s stays its full time, also in place of an older banner', (_name, show, duration) => {
  showError('Older');
  jest.advanceTimersByTime(2000);
  show();
  jest.advanceTimersByTime(duration - 1);
  expect(['Text', mayHaveGoneThrough]).toContain(shown());
  jest.advanceTimersByTime(1);
  expect(shown()).toBeUndefined();
});

test('the offline banner comes back after an error, until the network returns', () => {
  showNetInfo();
  showError('Not saved');
  expect(shown()).toBe('Not saved');
  jest.runAllTimers();
  expect(shown()).toBe('No internet connection.');

  showError('Not saved');
  hideNetInfo();
  expect(shown()).toBeUndefined();
});

test('a connection that comes and goes takes no error away that has a time of its own', () => {
  showError(mayHaveGoneThrough);
  for (const change of [showNetInfo, hideNetInfo, showNetInfo]) {
    change();
    expect(shown()).toBe(mayHaveGoneThrough);
  }
  jest.runAllTimers();
  expect(shown()).toBe('No internet connection.');
});
