// The polls of a post while they are edited: one for all networks, or one for each.
import type { NewPostState, Poll, PollData } from '@/features/composer-state';
import type { Network, Provider, Version } from '@/foundation/records';
import { getCorrectDuration } from '@/foundation/rules/composerOptions';
import { versionEntries } from '@/foundation/rules/versions';
import { providersSupportingPolls } from '@/foundation/tables/networks';
import { optionCharLimitBySocialNetwork } from '@/foundation/tables/polls';

export const FEWEST_OPTIONS = 2;
export const MOST_OPTIONS = 4;

/** The key stays with the option when it is moved: two options can have the same text. */
export interface PollOptionEntry {
  key: number;
  text: string;
}

export interface PollEntry {
  question: string;
  options: PollOptionEntry[];
  /** Days. A saved duration stays until the user chooses another, even if the network doesn't offer it. */
  duration: string;
}

export interface PollForm {
  pollProviders: Network[];
  /** Either the common entry counts, or those of the networks: `selectedProvider` tells which. */
  entries: { default: PollEntry } & Partial<Record<Network, PollEntry>>;
  /** Whose entry is shown. With "default", all networks get that one. */
  selectedProvider: Provider;
  /** Whether the user can change between the two modes. */
  hasCheckbox: boolean;
}

type Post = Pick<NewPostState, 'customizing' | 'customizingProvider' | 'customizations' | 'selectedProviders'>;

function entryOf(provider: Provider, version: Version | undefined): PollEntry {
  const poll = version?.type === 'poll' ? version : undefined;
  const texts = poll?.options?.length ? poll.options : ['', ''];
  return {
    question: poll?.question ?? '',
    options: texts.map((text, key) => ({ key, text })),
    duration: String(poll?.duration || getCorrectDuration(provider, undefined)),
  };
}

function areOptionsAndDurationEqual(entries: PollEntry[]) {
  return new Set(entries.map(({ options, duration }) => JSON.stringify([options, duration]))).size === 1;
}

export function openPollForm({ customizing, customizingProvider, customizations, selectedProviders }: Post): PollForm {
  const pollProviders = selectedProviders.filter(network =>
    customizing ? network === customizingProvider : providersSupportingPolls.includes(network),
  );
  const own: Omit<PollForm['entries'], 'default'> = Object.fromEntries(
    pollProviders.map(network => [network, entryOf(network, customizations[network])]),
  );
  const common = entryOf('default', customizations.default);
  // Only LinkedIn has a question, and the common version may have taken another network's poll.
  const entries = { default: { ...common, question: own.linkedin?.question ?? common.question }, ...own };

  const isNew = versionEntries(customizations).every(([, { type }]) => type !== 'poll');
  const isCommon =
    (pollProviders.length > 1 && areOptionsAndDurationEqual(Object.values(entries))) ||
    (isNew && customizingProvider === 'default');
  const selectedProvider = isCommon ? 'default' : (pollProviders[0] ?? 'default');
  return { pollProviders, entries, selectedProvider, hasCheckbox: isCommon };
}

export const isCustomized = (form: PollForm) => form.selectedProvider !== 'default';

export const shownEntry = ({ entries, selectedProvider }: PollForm) => entries[selectedProvider] ?? entries.default;

/** The networks that get the shown entry. */
const shownNetworks = (form: PollForm): Provider[] =>
  isCustomized(form) ? [form.selectedProvider] : form.pollProviders;

export const showsQuestion = (form: PollForm) => shownNetworks(form).includes('linkedin');

export const optionLimit = (form: PollForm) =>
  Math.min(...shownNetworks(form).map(network => optionCharLimitBySocialNetwork[network] ?? Infinity));

export const withShownEntry = (form: PollForm, change: Partial<PollEntry>): PollForm => ({
  ...form,
  entries: { ...form.entries, [form.selectedProvider]: { ...shownEntry(form), ...change } },
});

/** Switches between one poll for all and one for each. Either way, every network starts again from the common entry. */
export function withOtherMode(form: PollForm): PollForm {
  const { pollProviders, entries } = form;
  return {
    ...form,
    entries: { ...entries, ...Object.fromEntries(pollProviders.map(network => [network, entries.default])) },
    selectedProvider: isCustomized(form) ? 'default' : (pollProviders[0] ?? 'default'),
  };
}

export const withNewOption = (options: PollOptionEntry[]) => [
  ...options,
  { key: Math.max(...options.map(({ key }) => key)) + 1, text: '' },
];

const pollOf = ({ question, options, duration }: PollEntry) =>
  ({ question, duration, options: options.map(({ text }) => text.trim()) }) satisfies Poll;

const pollFor = (form: PollForm, network: Network) =>
  pollOf((isCustomized(form) && form.entries[network]) || form.entries.default);

/** What the store takes. */
export const pollDataOf = (form: PollForm): PollData => ({
  default: pollOf(form.entries.default),
  ...Object.fromEntries(form.pollProviders.map(network => [network, pollFor(form, network)])),
});

/** Whether an option is blank or appears twice. Only X's own poll may repeat an option. */
export const hasEmptyOptions = (form: PollForm) =>
  form.pollProviders.some(network => {
    const { options } = pollFor(form, network);
    const mayRepeat = network === 'twitter' && isCustomized(form);
    return options.includes('') || (!mayRepeat && new Set(options).size < options.length);
  });

export function canSave(form: PollForm) {
  const lacksQuestion = form.pollProviders.includes('linkedin') && !pollFor(form, 'linkedin').question.trim();
  return !lacksQuestion && !hasEmptyOptions(form);
}
