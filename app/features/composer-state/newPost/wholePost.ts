import { NEW_POST_CLEAR, NEW_POST_CLEAR_CONTENT, PREPARE_EDIT_POST, REUSE_POST } from '@/core/actionTypes';
import type { Account, AutoShare, Customizations, Duration, Id, Post, Provider, Version } from '@/foundation/records';
import { accountFromId } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import { defaultCustomizations } from '@/foundation/tables/composer';
import { firstGoogleTitle } from '@/foundation/tables/googleBusiness';
import type { newPostClearContent, prepareEditPost, reusePost } from '../actions/post';
import { heldLocations } from './accountMaps';
import { changes, type Changes, type NewPostRules } from './changes';
import { lastingKind } from './kinds';
import { constructMediaFromUrl } from './linkMedia';
import { textFor } from './networkVersion';
import { initialState, noOptions, type AutoShareEntry, type NewPostState } from './state';

/** A card that is still awaited must not be attached to the next post. */
const nextPost = ({ postSerial }: NewPostState): Changes => ({
  postSerial: postSerial + 1,
  shouldGetLink: false,
  addLinkLoading: false,
  linkRequest: undefined,
  marked: undefined,
  customizesAgain: false,
  setAside: {},
  chosenReminders: {},
  postToBeEdited: undefined,
  corrections: undefined,
  isUnsure: undefined,
  workspaceId: undefined,
  pick: undefined,
  failures: null,
});

const versionsFor = (networks: readonly Provider[], versionOf: (provider: Provider) => Version): Customizations => ({
  default: versionOf('default'),
  ...Object.fromEntries(networks.map(network => [network, versionOf(network)])),
});

const clear = (state: NewPostState): Changes => ({
  ...nextPost(state),
  ...noOptions,
  editMode: false,
  selectedAccounts: [],
  customizing: false,
  customizingProvider: 'default',
  customizations: defaultCustomizations,
  chosenKinds: {},
  newPostCreateFromCalendar: false,
  selectedText: null,
});

function clearContent(state: NewPostState, delay = initialState.delay): Changes {
  const emptied = versionsFor(state.selectedProviders, provider => {
    const kind = lastingKind(state, provider, state.customizations[provider]?.details?.type);
    const title = provider === 'google' ? firstGoogleTitle(kind) : '';
    return { type: 'status', text: '', title, details: { type: kind } };
  });
  return {
    ...nextPost(state),
    ...noOptions,
    labels: state.labels,
    locations: heldLocations(state),
    groupedLocations: state.groupedLocations,
    customizations: emptied,
    leftOver: emptied,
    hasDelay: delay.duration !== 0,
    delay,
    selectedText: null,
  };
}

/** The composer can't write articles. A reused one becomes what the app shows of it: its excerpt with its picture. */
function withoutArticle(post: Post): Post {
  if (post.type !== 'article') return post;
  const media = constructMediaFromUrl(post.featured_media ? [post.featured_media.path] : []);
  return { ...post, type: media.length > 0 ? 'photo' : 'status', text: post.text || post.excerpt, media };
}

function reuse(state: NewPostState, saved: Post): Changes {
  const post = withoutArticle(saved);
  const [firstCard] = post.sublinks ?? [];
  const versionOf = (provider: Provider): Version => ({
    ...post,
    text: textFor(provider, post.text, post.account?.provider),
    sublinks: undefined,
    ...(firstCard && { type: 'link', link: firstCard }),
  });
  const keepsAccounts = post.type === 'poll';
  return {
    ...nextPost(state),
    selectedAccounts: keepsAccounts ? state.selectedAccounts : [],
    customizations: versionsFor(keepsAccounts ? state.selectedProviders : [], versionOf),
    marked: { text: post.text ?? '', author: post.account?.provider },
    chosenKinds: {},
    ownDetails: {},
    editMode: false,
    customizing: false,
  };
}

const unlessZero = (wait: Duration | undefined) => (Number(wait?.duration) ? wait : null);

const shareEntry = (source: Account, share: AutoShare, accounts: readonly Account[]): AutoShareEntry => ({
  selectedAccount: source,
  selectedToShare: (share.account_ids ?? []).flatMap(id => accounts.find(account => sameId(account.id, id)) ?? []),
  after: unlessZero(share.after),
  delay: unlessZero(share.delay),
  text: share.text ?? '',
});

/** A draft idea has no account: it gets the common version alone. */
function prepareEdit(state: NewPostState, post: Post, accounts: readonly Account[]): Changes {
  const account = post.account ?? accountFromId(accounts, post.account_id);
  const accountId = account?.id ?? post.account_id;
  // An idea is saved from its common version, which therefore keeps its markup.
  const common = account ? { ...post, text: textFor('default', post.text, undefined) } : post;
  const forAccount = <Value>(value: Value | null | undefined): Record<Id, Value> | undefined =>
    value && accountId !== undefined ? { [accountId]: value } : undefined;

  return {
    ...nextPost(state),
    selectedAccounts: account ? [{ ...account, selectedAlbumId: post.album_id }] : [],
    customizingProvider: account?.provider ?? 'default',
    customizations: versionsFor(account ? [account.provider] : [], name => (name === 'default' ? common : post)),
    // X's kind follows the length of its text until the user picks one.
    chosenKinds: account && account.provider !== 'twitter' ? { [account.provider]: post.details?.type } : {},
    chosenReminders: account ? { [account.provider]: post.details?.reminder } : {},
    locations: forAccount(post.location) ?? {},
    groupedLocations: {},
    autoDelete: forAccount(post.delete?.delay && post.delete),
    followUpComments: forAccount(post.comments),
    autoshare: account && post.share ? [shareEntry(account, post.share, accounts)] : null,
    editMode: true,
    marked: { text: post.text ?? '', author: account?.provider },
    postToBeEdited: post,
    customizing: false,
    labels: post.labels ?? [],
  };
}

export function wholePostRules(on: NewPostRules) {
  on.action(NEW_POST_CLEAR, changes(clear));
  on.action<typeof newPostClearContent>(
    NEW_POST_CLEAR_CONTENT,
    changes((state, { delay }) => clearContent(state, delay)),
  );
  on.action<typeof reusePost>(
    REUSE_POST,
    changes((state, { post }) => reuse(state, post)),
  );
  on.action<typeof prepareEditPost>(
    PREPARE_EDIT_POST,
    changes((state, { post, accounts }) => prepareEdit(state, post, accounts)),
  );
}
