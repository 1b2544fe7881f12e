import {
  newPostAddPoll,
  newPostRemovePoll,
  newPostSetText,
  newPostUpdateDetail,
  newPostUpdateDetailsType,
  newPostUpdateGoogleDetails,
  newPostUpdateInstagramFeed,
  newPostUpdateInstagramLinkInBio,
  newPostUpdateInstagramStory,
  updateTikTokOptions,
} from '..';
import {
  account,
  after,
  composed,
  facebook,
  instagram,
  inVersions,
  linkedin,
  page,
  tap,
  texts,
  types,
  x,
  type Step,
} from '../testing';

const customizing = composed(tap(facebook, instagram, account(9, 'google')), page('instagram'));

test.each<[string, Step, 'instagram' | 'google', object]>([
  ['a detail', newPostUpdateDetail('audio', 'Song'), 'instagram', { details: { type: 'post', audio: 'Song' } }],
  ['an option of TikTok', updateTikTokOptions(true, 'duet'), 'instagram', { details: { duet: true } }],
  ['the feed', newPostUpdateInstagramFeed(false), 'instagram', { details: { feed: false } }],
  ['the reminder', newPostUpdateInstagramStory(true), 'instagram', { details: { reminder: true } }],
  ['the link in bio', newPostUpdateInstagramLinkInBio('shop.com', 'instagram'), 'instagram', { url: 'shop.com' }],
  ['a kind', newPostUpdateDetailsType('event', 'google'), 'google', { details: { type: 'event' } }],
  [
    "Google's two titles",
    [newPostUpdateGoogleDetails('title', 'Fair', true), newPostUpdateGoogleDetails('title', 'BOOK')],
    'google',
    { title: 'BOOK', details: { title: 'Fair' } },
  ],
])('%s reaches its version and the common one, and no other', (_name, step, provider, fields) => {
  const { customizations } = after(customizing, step);
  expect([customizations[provider], customizations.default]).toMatchObject([fields, fields]);
  expect(customizations.facebook).toBe(customizing.customizations.facebook);
});

test('a detail for a network that is not selected makes no version', () => {
  expect(after(customizing, newPostUpdateDetailsType('long_post', 'twitter'))).toBe(customizing);
});

describe('polls', () => {
  const written = composed(
    tap(linkedin, x, facebook),
    page('linkedin'),
    newPostSetText('Own'),
    page('facebook'),
    newPostSetText('Last'),
  );
  // With a text, which must not reach the versions.
  const entry = (option: string, duration: string) => ({ options: [option, 'No'], duration, text: 'Stale' });
  const polls = { default: entry('', '1'), linkedin: entry('Sure', '14'), twitter: entry('Yes', '2') };
  const shown = (...steps: Step[]) =>
    inVersions(after(written, steps), ({ type, options, duration }) => [type, options?.[0], duration].join(' ').trim());

  test('are the same for all, or differ by network', () => {
    expect(shown(newPostAddPoll({ ...polls, default: entry('Aye', '3') }, false))).toEqual({
      default: 'poll Aye 3',
      linkedin: 'poll Aye 3',
      twitter: 'poll Aye 3',
      facebook: 'status',
    });
    expect(shown(newPostAddPoll(polls, true))).toEqual({
      default: 'poll Yes 2',
      linkedin: 'poll Sure 14',
      twitter: 'poll Yes 2',
      facebook: 'status',
    });
  });

  test('come and go without touching the texts', () => {
    const state = after(written, newPostAddPoll(polls, true), newPostRemovePoll(polls));
    expect(texts(state)).toEqual(texts(written));
    expect(types(state)).toEqual(types(written));
  });

  test('warn of an option that is too long while they last', () => {
    const state = after(written, newPostAddPoll({ ...polls, twitter: entry('a'.repeat(26), '1') }, true));
    expect([state.mediaWarnings, after(state, newPostRemovePoll(polls)).mediaWarnings]).toEqual([['twitter'], []]);
  });
});
