import {
  clearSelectedAccounts,
  newPostClear,
  newPostClearContent,
  newPostCreateFromCalendar,
  newPostSetAutoDelete,
  newPostSetAutoshareOptions,
  newPostSetFailures,
  newPostSetFollowUpComments,
  newPostSetLabels,
  newPostSetLocations,
  newPostSetText,
  newPostShareData,
  newPostUpdateDetailsType,
  newPostUseMedia,
  prepareEditPost,
  reusePost,
  togglePostDelay,
  updateDelay,
  updateSelectedText,
  type NewPostState,
} from '..';
import {
  account,
  after,
  card,
  composed,
  facebook,
  instagram,
  kinds,
  linkedin,
  mastodon,
  page,
  photo,
  savedPost,
  tap,
  texts,
  types,
  x,
} from '../testing';

const labels = [{ id: 1, name: 'Offers', color: '#000000' }];
const shareData = [{ data: 'file:///1.jpg', mimeType: 'image/jpeg' }];
const wait = { duration: 2, unit: 'Hour' };

const written = composed(
  tap(linkedin, instagram),
  [newPostSetText('a'.repeat(2500)), newPostUseMedia([photo(1, { validity: { linkedin: false } })])],
  [newPostUpdateDetailsType('document', 'linkedin'), newPostUpdateDetailsType('story', 'instagram')],
  [newPostSetLabels(labels), newPostShareData(shareData), togglePostDelay(true), updateDelay(2, 'Hour')],
);
const noProblems = { mediaFailures: [], mediaWarnings: [], textWarnings: [] };

test('a clear resets every field of the post, but not what waits for the next one', () => {
  const place = { name: 'Berlin' };
  const full = composed(
    [prepareEditPost(savedPost({ account: x })), tap(instagram, facebook), page('twitter'), tap(facebook)],
    newPostUseMedia([1, 2, 3, 4, 5].map(id => photo(id, { validity: { twitter: false } }))),
    [newPostSetText('a'.repeat(300)), updateSelectedText({ start: 0, end: 1 }), newPostSetLabels(labels)],
    [newPostSetLocations({ 2: place }, { facebook: place }), newPostSetAutoDelete({ 3: { delay: wait, hide: true } })],
    newPostSetFollowUpComments({ 3: [{ text: 'PS', media: [], delay: wait, language: 'en' }] }),
    newPostSetAutoshareOptions([{ selectedAccount: x, selectedToShare: [linkedin], text: '' }]),
    newPostSetFailures([{ account_id: 3, provider: 'twitter', message: 'No' }]),
    [newPostCreateFromCalendar(), newPostShareData(shareData), togglePostDelay(true), updateDelay(2, 'Hour')],
  );
  const reset: Partial<NewPostState> = {
    marked: undefined,
    editMode: false,
    selectedAccounts: [],
    selectedProviders: [],
    customizing: false,
    customizingProvider: 'default',
    postToBeEdited: undefined,
    setAside: {},
    customizations: { default: { type: 'status', text: '' } },
    failures: null,
    mediaFailures: [],
    mediaWarnings: [],
    textWarnings: [],
    locations: {},
    groupedLocations: {},
    autoDelete: {},
    followUpComments: {},
    autoshare: null,
    newPostCreateFromCalendar: false,
    selectedText: null,
    labels: [],
  };
  for (const [field, value] of Object.entries(reset)) expect(full).not.toHaveProperty(field, value);
  expect(after(full, newPostClear())).toEqual({
    ...full,
    ...reset,
    postSerial: expect.any(Number),
    ownDetails: {},
    chosenReminders: {},
    shouldGetLink: false,
    addLinkLoading: false,
  });
});

test('clearing the content keeps accounts, labels and kinds, but no document', () => {
  const state = after(written, newPostClearContent());
  expect(state).toMatchObject({
    ...noProblems,
    selectedAccounts: [linkedin, instagram],
    labels,
    hasDelay: false,
    delay: { duration: 0 },
  });
  expect(state.customizations.linkedin).toEqual({ type: 'status', text: '', title: '', details: {} });
  expect(kinds(state).instagram).toBe('story');
});

test('the next post has no place of an account that was unselected with all others', () => {
  const places = newPostSetLocations({ 1: { name: 'Berlin' } }, { facebook: { name: 'Berlin' } });
  const placed = composed(tap(facebook), places);
  expect(after(placed, newPostClearContent())).toMatchObject({ locations: placed.locations });
  expect(after(placed, clearSelectedAccounts(), tap(x), newPostClearContent(), tap(facebook)).locations).toEqual({});
});

test('the next photo for Google has a category again', () => {
  const google = account(7, 'google');
  const sent = composed(tap(google), newPostUpdateDetailsType('photo', 'google'));
  expect(after(sent, newPostClearContent()).customizations.google?.title).toBe('CATEGORY_UNSPECIFIED');
});

test('a reused post starts without accounts, unless it is a poll', () => {
  const carousel = after(
    written,
    reusePost(savedPost({ type: 'carousel', text: undefined, sublinks: [card('a'), card('b')] })),
  );
  expect(carousel).toMatchObject({ ...noProblems, selectedAccounts: [], customizingProvider: 'default' });
  expect(carousel.customizations).toEqual({ default: savedPost({ type: 'link', text: '', link: card('a') }) });

  const poll = composed(prepareEditPost(savedPost({ account: x })), reusePost(savedPost({ type: 'poll' })));
  expect(poll).toMatchObject({ editMode: false, customizingProvider: 'twitter' });
  expect(types(poll)).toEqual({ default: 'poll', twitter: 'poll' });
});

test('a reused article goes to a network as its excerpt with its picture', () => {
  const article = savedPost({ type: 'article', text: '', excerpt: 'Read on', featured_media: { path: 'hut.png' } });
  expect(composed(reusePost(article), tap(mastodon)).customizations.mastodon).toMatchObject({
    type: 'photo',
    text: 'Read on',
    media: [{ type: 'photo', path: 'hut.png' }],
  });
  expect(types(composed(reusePost({ ...article, featured_media: undefined })))).toEqual({ default: 'status' });
});

test('the mentions of a reused post go to the network that they were made for, the others get the names', () => {
  const code = '@shortcode[{{code}}](code)';
  const post = savedPost({ account: x, text: `Hi @mention[Jane](1), use ${code}` });
  expect(texts(composed(reusePost(post), newPostSetText('Hi Jane, use {{code}} now'), tap(x, facebook)))).toEqual({
    default: 'Hi Jane, use {{code}} now',
    twitter: `Hi @mention[Jane](1), use ${code} now`,
    facebook: `Hi Jane, use ${code} now`,
  });
  expect(texts(composed(tap(x, facebook), reusePost({ ...post, type: 'poll' })))).toEqual({
    default: 'Hi Jane, use {{code}}',
    twitter: post.text,
    facebook: `Hi Jane, use ${code}`,
  });
});

test("an edit begins with the saved post's account and options", () => {
  const options = {
    location: { name: 'Berlin' },
    delete: { delay: wait, hide: true },
    comments: [{ text: 'PS', delay: wait, language: 'en' }],
  };
  const share = { account_ids: ['4', 99, 3], after: { duration: 0, unit: 'Minute' }, delay: wait, text: 'Look' };
  const state = after(
    written,
    prepareEditPost(savedPost({ account_id: 1, album_id: 8, labels, share, ...options }), [facebook, x, linkedin]),
  );

  expect(texts(state)).toEqual({ default: 'Saved', facebook: 'Saved' });
  expect(state).toMatchObject({
    ...noProblems,
    editMode: true,
    customizingProvider: 'facebook',
    selectedAccounts: [{ id: 1, selectedAlbumId: 8 }],
    locations: { 1: options.location },
    autoDelete: { 1: options.delete },
    followUpComments: { 1: options.comments },
    autoshare: [{ selectedAccount: facebook, selectedToShare: [linkedin, x], after: null, delay: wait, text: 'Look' }],
  });
});

test('a draft idea is edited without an account', () => {
  const state = after(written, prepareEditPost(savedPost({ state: 'draft_public' }), [facebook]));
  expect(state).toMatchObject({
    editMode: true,
    selectedAccounts: [],
    selectedProviders: [],
    customizingProvider: 'default',
    labels: [],
  });
  expect(texts(state)).toEqual({ default: 'Saved' });
});
