import {
  NEW_POST_CORRECT_DETAILS,
  NEW_POST_UPDATE_DETAILS_TYPE,
  NEW_POST_UPDATE_GOOGLE_DETAILS,
  NEW_POST_UPDATE_INSTAGRAM_FEED,
  NEW_POST_UPDATE_INSTAGRAM_LINK_IN_BIO,
  NEW_POST_UPDATE_INSTAGRAM_STORY,
  UPDATE_DETAIL,
  UPDATE_TIKTOK_OPTIONS,
} from '@/core/actionTypes';
import type { PostDetails, Provider, Version } from '@/foundation/records';
import type {
  newPostCorrectDetails,
  newPostUpdateDetail,
  newPostUpdateDetailsType,
  newPostUpdateGoogleDetails,
  newPostUpdateInstagramFeed,
  newPostUpdateInstagramLinkInBio,
  newPostUpdateInstagramStory,
  updateTikTokOptions,
} from '../actions/details';
import { changes, type Changes, type NewPostRules } from './changes';
import type { NewPostState } from './state';
import { changeWithCommon } from './versions';

/** The common version mirrors the details that were written last. */
function write(
  state: NewPostState,
  provider: Provider,
  detail: PostDetails,
  fields?: Partial<Version>,
): Changes | undefined {
  const version = state.customizations[provider];
  if (!version) return undefined;
  const details = { ...version.details, ...detail };
  return { customizations: changeWithCommon(state.customizations, provider, () => ({ ...fields, details })) };
}

const writeEdited = (state: NewPostState, detail: PostDetails) => write(state, state.customizingProvider, detail);

export function detailRules(on: NewPostRules) {
  on.action<typeof newPostUpdateDetail>(
    UPDATE_DETAIL,
    changes((state, { element, value }) => writeEdited(state, { [element]: value })),
  );
  on.action<typeof updateTikTokOptions>(
    UPDATE_TIKTOK_OPTIONS,
    changes((state, { option, value }) => writeEdited(state, { [option]: value })),
  );
  on.action<typeof newPostUpdateInstagramFeed>(NEW_POST_UPDATE_INSTAGRAM_FEED, changes(writeEdited));
  on.action<typeof newPostUpdateInstagramStory>(
    NEW_POST_UPDATE_INSTAGRAM_STORY,
    changes((state, { reminder }) => ({
      ...writeEdited(state, { reminder }),
      chosenReminders: { ...state.chosenReminders, default: reminder, [state.customizingProvider]: reminder },
    })),
  );

  on.action<typeof newPostUpdateDetailsType>(
    NEW_POST_UPDATE_DETAILS_TYPE,
    changes((state, { type, provider }) => {
      const written = write(state, provider, { type });
      return written && { ...written, chosenKinds: { ...state.chosenKinds, [provider]: type } };
    }),
  );
  on.action<typeof newPostCorrectDetails>(
    NEW_POST_CORRECT_DETAILS,
    changes((state, { details, provider }) => {
      const written = write(state, provider, details);
      return written && { ...written, corrections: { ...state.corrections, ...details } };
    }),
  );
  // A story cannot be shared.
  on.action<typeof newPostUpdateDetailsType>(NEW_POST_UPDATE_DETAILS_TYPE, (state, { type, provider }) => {
    if (provider !== 'instagram' || type !== 'story' || !state.autoshare) return;
    state.autoshare = state.autoshare.filter(({ selectedAccount }) => selectedAccount.provider !== 'instagram');
  });

  on.action<typeof newPostUpdateGoogleDetails>(
    NEW_POST_UPDATE_GOOGLE_DETAILS,
    changes((state, { type, value, isDetail }) =>
      isDetail ? write(state, 'google', { [type]: value }) : write(state, 'google', {}, { [type]: value }),
    ),
  );
  on.action<typeof newPostUpdateInstagramLinkInBio>(
    NEW_POST_UPDATE_INSTAGRAM_LINK_IN_BIO,
    changes(({ customizations }, { linkInBio, provider }) => ({
      customizations: changeWithCommon(customizations, provider, () => ({ url: linkInBio })),
    })),
  );
}
