import { exchange } from '@/core/testing';
import {
  newPostAddMediaOptions,
  newPostAddPoll,
  newPostCorrectDetails,
  newPostEditMediaOptions,
  newPostRemovePoll,
  newPostSelectAccounts,
  newPostSetCustomizing,
  newPostSetFollowUpComments,
  newPostSetLabels,
  newPostSetLocations,
  newPostSetMediaRemove,
  newPostSetText,
  newPostUseMedia,
  prepareEditPost,
  saveEditedPost,
} from '@/features/composer-state';
import { playSave } from '@/features/composer-state/testing';
import type { Label, Post } from '@/foundation/records';
import { account, composerWith } from '../testing';
import { canLeave } from './discard';

jest.mock('@/features/text-editor', () => ({ flushEditors: () => {} }));

const text = 'Saved by @mention[Ada](7)';
const post: Post = {
  id: 50,
  account_id: 1,
  user: { id: 7, name: 'Ada', picture: '' },
  state: 'scheduled',
  type: 'status',
  text,
  details: { paid: false },
};

test('an edited post may be left without a question while only its user has changed nothing', async () => {
  const app = await composerWith(account(1, 'tiktok'));
  const mayLeave = () => app.dispatch(canLeave());
  app.dispatch(prepareEditPost(post, app.state().accounts.accounts));
  expect(mayLeave()).toBe(true);
  app.dispatch(newPostCorrectDetails({ paid: undefined, comment: true }, 'tiktok'));
  expect(mayLeave()).toBe(true);
  await exchange(app, app.dispatch(newPostEditMediaOptions(50, 1, 9)), { ...post, album_id: 9 });
  expect(mayLeave()).toBe(true);

  app.dispatch(newPostSetText('Changed'));
  expect(mayLeave()).toBe(false);
  app.dispatch(newPostSetText(text));
  expect(mayLeave()).toBe(true);

  app.dispatch(newPostSetText('Changed'));
  await playSave(app, app.dispatch(saveEditedPost()), post);
  expect(mayLeave()).toBe(true);
});

test('a new post is left without a question once its only photo is taken out, also while customizing', async () => {
  const networks = [account(1, 'facebook'), account(2, 'twitter')];
  const app = await composerWith(...networks);
  for (const step of [newPostSelectAccounts(networks), newPostSetCustomizing(true)]) app.dispatch(step);
  app.dispatch(newPostUseMedia([{ id: 1, type: 'photo', path: '1.jpg' }]));
  expect(app.dispatch(canLeave())).toBe(false);
  app.dispatch(newPostSetMediaRemove(app.state().newPost.customizations.facebook!.media![0]!));
  expect(app.dispatch(canLeave())).toBe(true);
});

test('what a sheet has stored counts before there is a text', async () => {
  const x = account(1, 'twitter');
  const app = await composerWith(x);
  const mayLeave = () => app.dispatch(canLeave());
  app.dispatch(newPostSelectAccounts([x]));
  expect(mayLeave()).toBe(true);
  const poll = { question: '', options: ['A', 'B'], duration: 1 };
  app.dispatch(newPostAddPoll({ default: poll, twitter: poll }, false));
  expect(mayLeave()).toBe(false);
  app.dispatch(newPostRemovePoll({ twitter: poll }));
  expect(mayLeave()).toBe(true);
  app.dispatch(
    newPostSetFollowUpComments({
      1: [{ text: 'First', delay: { duration: 0, unit: 'Minute' }, media: [], language: 'en' }],
    }),
  );
  expect(mayLeave()).toBe(false);
});

test('the labels, the place and the album of an edited post are changes as well, until they are as before or saved', async () => {
  const google = account(1, 'google');
  const app = await composerWith(google);
  const withPhotos = (selectedAlbumId: boolean) => newPostAddMediaOptions([{ ...google, selectedAlbumId }]);
  app.dispatch(prepareEditPost({ ...post, labels: null as never }, [google]));
  expect(app.dispatch(canLeave())).toBe(true);
  const [offers, news] = [1, 2].map(id => ({ id, name: `Label ${id}`, color: '#000000' })) as [Label, Label];
  const saved = { ...post, labels: [offers, news], location: { name: 'Berlin' } };
  app.dispatch(prepareEditPost(saved, app.state().accounts.accounts));
  for (const [change, isHarmless] of [
    [newPostSetLabels([offers]), false],
    [newPostSetLabels([news, { ...offers, name: 'Renamed' }]), true],
    [newPostSetLocations({}, {}), false],
    [newPostSetLocations({ 1: { name: 'Berlin' } }, {}), true],
    [newPostSetLocations({ 1: { name: 'Oslo' } }, {}), false],
    [newPostSetLocations({ 1: { name: 'Berlin' } }, {}), true],
    [withPhotos(true), false],
    [withPhotos(false), true],
    [newPostSetLabels([{ name: 'Typed', color: '#000000' }]), false],
  ] as const) {
    app.dispatch(change);
    expect(app.dispatch(canLeave())).toBe(isHarmless);
  }
  await playSave(app, app.dispatch(saveEditedPost()), post);
  expect(app.dispatch(canLeave())).toBe(true);
});
