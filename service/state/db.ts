// Rows point at each other and hold what the app must never see. They leave the service only through ./show.
import type {
  Account,
  AccountGroup,
  AccountRights,
  Label,
  LibraryMedia,
  MemberRights,
  Note,
  NotificationRecord,
  Post,
  Release,
  Role,
  SavedDevice,
  UserProfile,
} from '@/foundation/records';

type Computed = 'post_actions' | 'has_2fa' | 'require_2fa' | 'pending_reconfirmation' | 'unread_notifications';

export interface UserRow extends Omit<UserProfile, Computed> {
  unread_notifications: number;
  /** Missing for somebody who came through a network or is only invited. */
  password?: string;
  /** Set while the address is not confirmed. */
  confirmationCode?: string;
  twoFactor?: { secret: string; backupCodes: string[]; devices: (SavedDevice & { deviceId: string })[] };
  /** The secret shown for setting up two-factor sign-in, until a code confirms it. */
  offeredSecret?: string;
  pushTokens: Set<string>;
  notifications: NotificationRecord[];
}

/** A user's place in a workspace. The owner has one too. */
export interface MemberRow extends MemberRights {
  user: UserRow;
  role: Role;
  pending_invitation: boolean;
  /** The accounts given to the member, by id. The owner has them all. */
  access: Map<number, AccountRights>;
}

export interface PostRow extends Omit<Post, 'user' | 'account'> {
  author: UserRow;
  /** The workspace's own label records, so that an edit shows everywhere. */
  labels: Label[];
  notes: Note[];
  signature?: Account['signature'];
  watermark?: Account['watermark'];
}

export interface MediaRow extends LibraryMedia {
  inLibrary: boolean;
  /** The design tool that it came from. */
  source?: 'canva' | 'vista';
  favorite: boolean;
  created_at: string;
  labels: Label[];
}

/** All that belongs to a workspace lies inside it, so no handler can reach another one's by an id. */
export interface WorkspaceRow {
  id: number;
  name: string;
  picture?: string;
  industry?: string;
  owner: UserRow;
  members: MemberRow[];
  accounts: Account[];
  groups: AccountGroup[];
  labels: Label[];
  media: MediaRow[];
  posts: PostRow[];
}

export interface Session {
  user: UserRow;
  accessToken: string;
  expiresAt: number;
  refreshToken: string;
  /** Stays good until the new access token is used: the answer to a renewal can get lost. */
  formerRefreshToken?: string;
}

export interface Mail {
  to: string;
  text: string;
}

interface Surroundings {
  /** The address that the records' pictures begin with. */
  origin: string;
  jobTime: number;
  broadcast: (userId: number, notification: NotificationRecord) => void;
  onMail?: (mail: Mail) => void;
}

export interface Db extends Surroundings {
  now(): number;
  /** No two records share an id, whatever their kind: an id sent in the wrong place never fits by chance. */
  nextId(): number;
  users: UserRow[];
  workspaces: WorkspaceRow[];
  sessions: Session[];
  release: Release;
  mails: Mail[];
  /** After a reset: work that is still under way must not reach the next test's sockets. */
  isDiscarded: boolean;
}

export function createDb({ now, ...surroundings }: Surroundings & { now?: number }): Db {
  const shift = now === undefined ? 0 : now - Date.now();
  let lastId = 100;
  return {
    ...surroundings,
    now: () => Date.now() + shift,
    nextId: () => ++lastId,
    users: [],
    workspaces: [],
    sessions: [],
    release: {},
    mails: [],
    isDiscarded: false,
  };
}

/**
 * State that only one area needs, kept in that area's file. It is made at first use for each owner (the db, a
 * workspace, a user) and goes with it at a reset: `const feedsOf = stateOf((workspace: WorkspaceRow) => […])`.
 */
export function stateOf<Owner extends object, Further extends unknown[], State>(
  create: (owner: Owner, ...further: Further) => State,
) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner, ...further: Further): State => {
    const state = states.get(owner) ?? create(owner, ...further);
    states.set(owner, state);
    return state;
  };
}
