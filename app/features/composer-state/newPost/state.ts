import type { SharedContent, SharedEntry } from '@/device/types';
import type {
  Account,
  AutoDelete,
  ChosenLabel,
  Customizations,
  Duration,
  FollowUpComment,
  Id,
  Media,
  MediaFailure,
  Network,
  Place,
  PostDetails,
  PostKind,
  PostFailure,
  PostState,
  Provider,
  SelectedAccount,
  IsoDateTime,
  UploadInfo,
  Version,
} from '@/foundation/records';
import { defaultCustomizations } from '@/foundation/tables/composer';

export interface AutoShareEntry {
  /** Whose post is shared. */
  selectedAccount: Account;
  selectedToShare: Account[];
  text: string;
  after?: Duration | null;
  delay?: Duration | null;
}

/** What was being edited when a link card was asked for. */
export interface LinkRequest {
  address: string;
  /** The address was found in the text, and neither shared nor attached by the user. */
  isFromText: boolean;
  provider: Provider;
  customizing: boolean;
}

export interface NewPostState {
  /** Rises whenever the composer begins another post: what was under way for the one before is void. */
  postSerial: number;
  /** A saved post is being edited. */
  editMode: boolean;
  /** The common text with its markup, which the common version lacks, and the network that its mentions are for. */
  marked?: { text: string; author?: Provider };
  /** The workspace of the edited post, once it is no longer the current one. */
  workspaceId?: Id;
  /** The edited post as the service has it. */
  postToBeEdited?: Version;
  /** The details that the app itself had to set. They are saved, but are no change of the user's. */
  corrections?: PostDetails;
  /** The last save of the edited post got no answer: it may have gone through. */
  isUnsure?: boolean;
  /** In the order in which they were selected. */
  selectedAccounts: SelectedAccount[];
  /** The networks of `selectedAccounts`, each once. */
  selectedProviders: Network[];
  /** The networks' versions are edited one by one. Only while there are several networks. */
  customizing: boolean;
  /** Customize was on until fewer than two networks were left, and will be on again when there are more. */
  customizesAgain: boolean;
  /** The version that the editor shows. */
  customizingProvider: Provider;
  customizations: Customizations;
  /** The versions of networks that have left the post, in case they come back. */
  setAside: Partial<Record<Network, Version>>;
  /** The versions as the last post has left them to its accounts: empty, but of the same kinds. */
  leftOver: Customizations;
  /** The kinds of post that the user has picked. Others were detected. */
  chosenKinds: Partial<Record<Provider, PostKind | null>>;
  /** For which versions the user has picked "Get a reminder". Without effect while a version's kind offers none. */
  chosenReminders: Partial<Record<Provider, boolean>>;
  labels: ChosenLabel[];
  /** Of the last submission. Null counts as none. */
  failures: PostFailure[] | null;
  mediaFailures: MediaFailure[];
  mediaWarnings: Provider[];
  textWarnings: Provider[];
  /** Stands for picked files that a phone is still getting ready, on the page for which they were picked. */
  pick?: UploadInfo;
  /** What another app has shared, until the main tabs have handed it to the composer. */
  shareItem?: SharedContent;
  /** Shared or pasted files that wait for their upload. */
  shareData: SharedEntry[] | null;
  searchAccountsValue: string;
  /** The editor's selection, unless it is empty. */
  selectedText: { start: number; end: number } | null;
  allSelected: boolean;
  /** `selected` counts the files picked for upload, `pending` the uploads that have finished. */
  processingMedia: { selected: number; pending: number };
  customizingLocation: boolean;
  /** By account. */
  locations: Record<Id, Place>;
  /** By location group. The key is the network whose search finds the group's places. */
  groupedLocations: Partial<Record<Network, Place>>;
  hasDelay: boolean;
  /** Between one account and the next. */
  delay: Duration;
  /** Null while auto-share is off. */
  autoshare: AutoShareEntry[] | null;
  /** By account. */
  autoDelete?: Record<Id, AutoDelete>;
  /** By account. */
  followUpComments?: Record<Id, FollowUpComment[]>;
  /** By account that has left the post: the details that were chosen for it alone. */
  ownDetails: Record<Id, PostDetails>;
  followUpCommentsMediaToUpload?: Media[] | null;
  /** The address whose link card is to be fetched. */
  shouldGetLink?: string | false;
  linkRequest?: LinkRequest;
  editedSuccessfully?: boolean;
  /** The states whose post lists have to reload. */
  needToUpdatePostListForState?: PostState[] | null;
  /** Where the schedule picker starts. */
  newPostLastScheduledDate?: IsoDateTime;
  newPostCreateFromCalendar?: boolean;
  createPostLoading?: boolean;
  editPostLoading?: boolean;
  addLinkLoading?: boolean;
  editMediaOptionsLoading?: boolean;
  getAutoscheduleOptionsLoading?: boolean;
  autoDeleteLoading?: boolean;
  followUpCommentsLoading?: boolean;
  validateMediaLoading?: boolean;
}

/** A post's options before any is chosen. They are reset to this for the next post and in another workspace. */
export const noOptions = {
  labels: [],
  locations: {},
  groupedLocations: {},
  autoshare: null,
  autoDelete: {},
  followUpComments: {},
  ownDetails: {},
} satisfies Partial<NewPostState>;

export const initialState: NewPostState = {
  ...noOptions,
  postSerial: 0,
  editMode: false,
  selectedAccounts: [],
  selectedProviders: [],
  customizing: false,
  customizesAgain: false,
  customizingProvider: 'default',
  customizations: defaultCustomizations,
  setAside: {},
  leftOver: defaultCustomizations,
  chosenKinds: {},
  chosenReminders: {},
  failures: [],
  mediaFailures: [],
  mediaWarnings: [],
  textWarnings: [],
  shareData: null,
  searchAccountsValue: '',
  selectedText: null,
  allSelected: false,
  processingMedia: { selected: 0, pending: 0 },
  customizingLocation: false,
  hasDelay: false,
  delay: { duration: 0, unit: 'Minute' },
};
