// What comes into the app and what leaves it. The browser tests share these, so React Native's types stay out.

export interface CrashReportUser {
  id: string | number;
  email?: string;
  username?: string;
}

export type CrashReport =
  | { kind: 'message'; message: string; extra?: Record<string, unknown> }
  | { kind: 'error'; error: unknown; extra?: Record<string, unknown> }
  | { kind: 'breadcrumb'; category: string; message: string; data?: Record<string, unknown> }
  | { kind: 'user'; user: CrashReportUser | null };

/** The `data` of a push message. It comes from outside: any field may be missing. */
export type PushData = Partial<Record<string, string>>;

export interface SharedEntry {
  /** The text, or the address of the app's own copy of the file. */
  data: string;
  /** "text/plain" for texts and links. */
  mimeType: string;
}

/** What another app has shared into this one, in the same form on every platform. */
export interface SharedContent {
  target: 'composer' | 'downloader';
  entries: SharedEntry[];
}

export type ShareTarget = 'facebook' | 'facebookstories' | 'instagramstories' | 'twitter' | 'threads';

/** Without `social` the system's share sheet opens. */
export interface ShareOptions {
  message: string;
  /** Addresses of local files. */
  urls?: string[];
  social?: ShareTarget;
  type?: string;
  url?: string;
  backgroundImage?: string;
  backgroundVideo?: string;
  /** The Facebook app id, which stories need. */
  appId?: string;
}
