import type { Customizations, Network, Provider, Version } from '@/foundation/records';
import {
  canSave,
  openPollForm,
  optionLimit,
  pollDataOf,
  shownEntry,
  withOtherMode,
  withShownEntry,
  type PollForm,
} from './pollForm';

const status: Version = { type: 'status' };
const poll = (more?: Partial<Version>): Version => ({ type: 'poll', options: ['A', 'B'], duration: '1', ...more });

/** `page` is the network that is being customized. */
function open(networks: Network[], versions: Partial<Customizations> = {}, page?: Network) {
  return openPollForm({
    customizing: page !== undefined,
    customizingProvider: page ?? (networks.length === 1 ? networks[0]! : 'default'),
    customizations: { default: status, ...versions },
    selectedProviders: networks,
  });
}

const typed = (form: PollForm, texts: string[], question = 'Why?') =>
  withShownEntry(form, { question, options: texts.map((text, key) => ({ key, text })) });

const both: Network[] = ['linkedin', 'twitter'];

test.each<[string, PollForm, Provider, boolean, number]>([
  ['a new poll for two', open(both), 'default', true, 25],
  ['a new poll beside a network without polls', open(['facebook', 'mastodon']), 'default', true, 50],
  ['a new poll for one', open(['mastodon']), 'mastodon', false, 50],
  ["one network's page", open(both, {}, 'twitter'), 'twitter', false, 25],
  [
    'equal polls',
    open(both, { default: poll(), linkedin: poll({ duration: 1 }), twitter: poll() }),
    'default',
    true,
    25,
  ],
  [
    'polls that differ',
    open(both, { default: poll(), linkedin: poll({ duration: '14' }), twitter: poll() }),
    'linkedin',
    false,
    30,
  ],
  ['a poll for one of two', open(both, { default: poll(), twitter: poll() }), 'linkedin', false, 30],
])('%s opens on the right entry', (_name, form, selectedProvider, hasCheckbox, limit) => {
  expect(form).toMatchObject({ selectedProvider, hasCheckbox });
  expect(optionLimit(form)).toBe(limit);
});

test("equal polls show LinkedIn's question, which the common version may lack", () => {
  const form = open(both, { default: poll(), linkedin: poll({ question: 'Why?' }), twitter: poll() });
  expect(shownEntry(form).question).toBe('Why?');
});

test('a saved duration that the network does not offer stays', () => {
  expect(pollDataOf(open(['mastodon'], { mastodon: poll({ duration: 10 }) })).mastodon?.duration).toBe('10');
});

test.each<[Network[], string[], string, boolean]>([
  [both, ['Yes', 'No'], 'Why?', true],
  [both, ['Yes', 'No'], ' ', false],
  [['mastodon'], ['Yes', 'No'], '', true],
  [['mastodon'], ['Yes', '  '], '', false],
  [['mastodon'], ['Yes', 'Yes '], '', false],
  [['twitter'], ['Yes', 'Yes'], '', true],
  [['twitter', 'facebook'], ['Yes', 'Yes'], '', false],
])('for %j, %j with the question "%s" can be saved: %s', (networks, options, question, verdict) => {
  expect(canSave(typed(open(networks), options, question))).toBe(verdict);
});

test('each network starts from the common poll, and unticking forgets what they were given since', () => {
  const customized = typed(withOtherMode(typed(open(both), [' A ', 'B'])), ['C', 'D', '']);
  expect(pollDataOf(customized)).toMatchObject({
    linkedin: { options: ['C', 'D', ''] },
    twitter: { options: ['A', 'B'] },
  });
  expect(canSave({ ...customized, selectedProvider: 'twitter' })).toBe(false);

  const common = withOtherMode(customized);
  expect(canSave(common)).toBe(true);
  expect(pollDataOf(common).linkedin?.options).toEqual(['A', 'B']);
});
