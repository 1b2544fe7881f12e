import { WORKSPACE_LEFT } from '@/core/actionTypes';
import {
  newPostClearContent,
  newPostSetCustomizing,
  newPostSetMediaRemove,
  newPostSetMediaStart,
  newPostSetMediaUploadError,
  newPostSetText,
  newPostUpdateDetailsType,
  newPostUpdateInstagramStory,
  newPostUseMedia,
  prepareEditPost,
  type NewPostState,
} from '..';
import {
  account,
  after,
  composed,
  facebook,
  instagram,
  inVersions,
  itemAt,
  kinds,
  linkedin,
  page,
  photo,
  savedPost,
  tap,
  upload,
  video,
  x,
  type Step,
} from '../testing';

const youtube = account(9, 'youtube');
const film = newPostUseMedia([video(1, { validity: { youtube: { short: true } } })]);
const choose = (kind: 'post' | 'reel' | 'story', network: 'instagram' | 'facebook' = 'instagram') =>
  newPostUpdateDetailsType(kind, network);
const removeFirst = (state: NewPostState) => newPostSetMediaRemove(itemAt(state, state.customizingProvider, 0));

test.each<[string, Step[], string]>([
  ['a reel, detected by its video, goes with it', [tap(instagram), film, removeFirst], 'post'],
  ['a short too', [tap(youtube), film, removeFirst], 'video'],
  ['and when the post has been sent', [tap(instagram), film, newPostClearContent()], 'post'],
  ['and from the common page', [tap(instagram), film, tap(x), removeFirst], 'post'],
  ['a chosen one stays', [tap(instagram), choose('reel'), film, removeFirst], 'reel'],
  ['a chosen one stays for the next post', [tap(instagram), film, choose('reel'), newPostClearContent()], 'reel'],
  ['what was chosen before the video comes back', [tap(instagram), choose('post'), film, removeFirst], 'post'],
  [
    'but not the story of earlier accounts',
    [
      tap(instagram),
      choose('story'),
      newPostClearContent(),
      tap(instagram, account(8, 'instagram')),
      film,
      removeFirst,
    ],
    'post',
  ],
  [
    'that of a saved post counts as chosen',
    [
      prepareEditPost(savedPost({ account: facebook, type: 'video', media: [video(1)], details: { type: 'reel' } })),
      removeFirst,
    ],
    'reel',
  ],
])('%s', (_name, steps, kind) => {
  const state = composed(steps);
  expect(kinds(state)[state.selectedProviders[0]!]).toBe(kind);
});

test("LinkedIn's document is an ordinary post once a video has taken the photos' place", () => {
  const document = composed(
    [tap(linkedin, x), newPostUseMedia([photo(1)]), page('linkedin')],
    [newPostUpdateDetailsType('document', 'linkedin'), newPostSetCustomizing(false)],
  );
  expect(kinds(document).linkedin).toBe('document');
  expect(kinds(after(document, removeFirst, film)).linkedin).toBeUndefined();
});

test('a document whose only photo fails once LinkedIn has left comes back as an ordinary post', () => {
  const only = upload('a', 'linkedin');
  const uploading = [tap(linkedin, x, facebook), page('linkedin'), newPostSetMediaStart(only)];
  const document = composed(uploading, newPostUpdateDetailsType('document', 'linkedin'), page('twitter'));
  expect(kinds(after(document, tap(linkedin, linkedin))).linkedin).toBe('document');
  expect(
    kinds(after(document, tap(linkedin), newPostSetMediaUploadError(only), tap(linkedin))).linkedin,
  ).toBeUndefined();
});

describe('"Get a reminder"', () => {
  const reminder = (...steps: Step[]) => Boolean(composed(steps).customizations.instagram?.details?.reminder);
  const story: Step = [tap(instagram), choose('story'), newPostUpdateInstagramStory(true)];

  test.each<[string, Step, boolean]>([
    ['stays while the kind offers it', choose('reel'), true],
    ['rests while the kind knows none', choose('post'), false],
    ['counts again when the kind does', [choose('post'), choose('story')], true],
    ['is not that of the next post', [newPostClearContent(), choose('post'), choose('story')], false],
  ])('%s', (_name, change, expected) => expect(reminder(story, change)).toBe(expected));

  test('stays when a further account leaves no choice', () => {
    const reel = [tap(facebook), choose('reel', 'facebook'), newPostUpdateInstagramStory(true)];
    const withProfile = composed(reel, tap(account(9, 'facebook', { type: 'fb_profile' })));
    expect(inVersions(withProfile, ({ details }) => details?.reminder)).toEqual({ default: true, facebook: true });
  });

  test('is off in the common version while no selected network offers it', () => {
    const commonReminder = ({ customizations }: NewPostState) => customizations.default.details?.reminder;
    const byHand = [tap(facebook), choose('story', 'facebook'), newPostUpdateInstagramStory(true)];
    const left = composed(byHand, tap(x, linkedin, facebook));
    expect([commonReminder(left), commonReminder(after(left, tap(facebook)))]).toEqual([false, true]);
  });

  test('rests without the video that made a reel, and counts for the next one, also in another workspace', () => {
    const reel: Step = [tap(instagram), film, newPostUpdateInstagramStory(true)];
    expect(reminder(reel, removeFirst)).toBe(false);
    expect(reminder(reel, removeFirst, film)).toBe(true);
    const customized = [tap(x), newPostSetCustomizing(true), page('instagram')];
    const elsewhere = [
      { type: WORKSPACE_LEFT, payload: { entered: 2, left: 1 } },
      tap(instagram, x),
      page('instagram'),
    ];
    expect(reminder(reel, customized, elsewhere, removeFirst, film)).toBe(true);
  });

  test('stays where a saved post brings it along', () => {
    const saved = savedPost({ account: instagram, details: { type: 'post', reminder: true } });
    expect(reminder(story, prepareEditPost(saved), newPostSetText('Changed'))).toBe(true);
  });
});
