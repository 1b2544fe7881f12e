// Small records for the tests of the composer's state.
import type { UnknownAction } from '@reduxjs/toolkit';
import { NEW_POST_ADD_LINK, successOf } from '@/core/actionTypes';
import type { TestApp } from '@/core/testing';
import type {
  Account,
  Media,
  Network,
  Post,
  PostLink,
  Provider,
  SelectedAccount,
  UploadInfo,
  Version,
} from '@/foundation/records';
import { newPostSelectAccount, newPostSetCustomizing, newPostSetCustomizingProvider } from '../actions/accounts';
import { newPostAddLink } from '../actions/links';
import { newPostReducer } from '../newPost';
import { initialState, type NewPostState } from '../newPost/state';

export const account = (id: number, provider: Network, more?: Partial<Account>): Account => ({
  id,
  provider,
  type: provider === 'facebook' ? 'fb_page' : 'twitter',
  social_id: `${id}`,
  name: `${provider} ${id}`,
  picture: null,
  permissions: { can_access: true },
  ...more,
});

export const facebook = account(1, 'facebook');
export const instagram = account(2, 'instagram');
export const x = account(3, 'twitter');
export const linkedin = account(4, 'linkedin');
export const mastodon = account(5, 'mastodon');
export const secondPage = account(6, 'facebook');

export const photo = (id: Media['id'], more?: Partial<Media>): Media => ({
  id,
  type: 'photo',
  path: `${id}.jpg`,
  thumbnail: `${id}.jpg`,
  ...more,
});

export const video = (id: number, more?: Partial<Media>) => photo(id, { type: 'video', width: 9, height: 16, ...more });

export const upload = (uploadId: string, provider: Provider = 'default', more?: Partial<UploadInfo>): UploadInfo => ({
  uploadId,
  file: { uri: uploadId },
  mediaType: 'photo',
  progress: 0,
  uploaded: false,
  failed: false,
  metadata: { provider },
  ...more,
});

export const card = (name: string, more?: Partial<PostLink>): PostLink => ({
  url: `https://${name}.com/`,
  original_url: `${name}.com`,
  title: name,
  images: [`${name}.png`],
  ...more,
});

export const savedPost = (more?: Partial<Post>): Post => ({
  id: 50,
  user: { id: 7, name: 'Ada', picture: '' },
  state: 'scheduled',
  type: 'status',
  text: 'Saved',
  details: {},
  ...more,
});

/** An action, a list of them, or a function that makes one from the state reached so far. */
export type Step = UnknownAction | Step[] | ((state: NewPostState) => Step);

export const after = (state: NewPostState, ...steps: Step[]): NewPostState =>
  steps.reduce<NewPostState>((reached, step) => {
    if (typeof step === 'function') return after(reached, step(reached));
    return Array.isArray(step) ? after(reached, ...step) : newPostReducer(reached, step);
  }, state);

export const composed = (...steps: Step[]) => after(initialState, ...steps);

export const tap = (...accounts: SelectedAccount[]): Step => accounts.map(newPostSelectAccount);

/** Switches Customize on and turns to the network's page. */
export const page = (provider: Provider): Step => [
  newPostSetCustomizing(true),
  newPostSetCustomizingProvider(provider),
];

const sourceAction = newPostAddLink('');
export const askForCard: Step = sourceAction;
export const cardArrives = (link: PostLink): Step => ({
  type: successOf(NEW_POST_ADD_LINK),
  payload: { data: { link } },
  meta: { sourceAction },
});
export const attach = (link: PostLink): Step => [askForCard, cardArrives(link)];

/** What `read` finds in each version. */
export const inVersions = <Value>({ customizations }: NewPostState, read: (version: Version) => Value) =>
  Object.fromEntries(Object.entries(customizations).map(([provider, version]) => [provider, read(version)]));

export const types = (state: NewPostState) => inVersions(state, ({ type }) => type);
export const texts = (state: NewPostState) => inVersions(state, ({ text }) => text);
export const kinds = (state: NewPostState) => inVersions(state, ({ details }) => details?.type);
export const items = (state: NewPostState) =>
  inVersions(state, ({ media = [] }) => media.map(({ id, uploadInfo }) => id ?? uploadInfo?.uploadId).join(' '));

/** Plays the service while an edit is saved: hands out `latest`, accepts the edit, and returns its body. */
export async function playSave({ service }: TestApp, saving: Promise<unknown>, latest: Post) {
  await (await service.next()).answer(latest);
  const edit = await service.next();
  await edit.answer(latest);
  await saving;
  return edit.body;
}

/** The store's own record of an item, as a tile would hand it over. */
export function itemAt({ customizations }: NewPostState, provider: Provider, position: number) {
  const item = customizations[provider]?.media?.[position];
  if (item?.id === undefined) throw new Error(`${provider} has no finished item at ${position}`);
  return item;
}
