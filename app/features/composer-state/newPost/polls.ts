import { NEW_POST_ADD_POLL, NEW_POST_REMOVE_POLL } from '@/core/actionTypes';
import type { Provider } from '@/foundation/records';
import { getCorrectDuration } from '@/foundation/rules/composerOptions';
import type { newPostAddPoll, newPostRemovePoll, Poll, PollData } from '../actions/details';
import { changes, type NewPostRules } from './changes';
import { changeVersions } from './versions';

/** Where the polls differ, the common version takes the last network's: a network selected later starts from that. */
function pollFor(provider: Provider, polls: PollData, customize: boolean): Poll | undefined {
  if (!customize) return polls[provider] && polls.default;
  if (provider !== 'default') return polls[provider];
  const last = Object.values(polls).at(-1);
  return { ...last, duration: last?.duration || getCorrectDuration('default', undefined) };
}

export function pollRules(on: NewPostRules) {
  on.action<typeof newPostAddPoll>(
    NEW_POST_ADD_POLL,
    changes(({ customizations }, { data: { pollData, customize } }) => ({
      customizations: changeVersions(customizations, (_version, provider) => {
        // Field by field: an entry with further fields, such as a text, must not overwrite the version's.
        const poll = pollFor(provider, pollData, customize);
        return poll && { type: 'poll', question: poll.question, options: poll.options, duration: poll.duration };
      }),
    })),
  );
  on.action<typeof newPostRemovePoll>(
    NEW_POST_REMOVE_POLL,
    changes(({ customizations }, { data }) => ({
      customizations: changeVersions(
        customizations,
        ({ type }, provider) => type === 'poll' && (provider === 'default' || provider in data) && { type: 'status' },
      ),
    })),
  );
}
