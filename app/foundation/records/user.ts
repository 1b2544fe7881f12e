import type { IsoDateTime } from './common';

export interface UserProfile {
  id: number;
  name: string;
  email: string;
  picture?: string;
  /** The current workspace; without one the user has to choose. */
  workspace: number | null;
  /** Only `true` lets the user create posts. Only `false` hides all but three tabs. */
  post_actions?: boolean;
  unread_notifications?: number;
  has_2fa?: boolean;
  require_2fa?: boolean;
  /** Null until the questionnaire is answered. */
  persona?: { role?: string; source?: string; goal?: string } | null;
  referred_by?: string;
  /** A secret: never saved on the device, never reported. */
  open_ai_key?: string;
  pending_reconfirmation?: boolean;
  unconfirmed_email?: string;
  settings: UserSettings;
}

export interface UserSettings {
  /** An IANA zone name. */
  timezone: string;
  /** The key form, such as "en_US". The service may name a language that the app does not speak. */
  language: string;
  /** The 24-hour clock. */
  is_military: boolean;
  week_starts_on_monday: boolean;
  /** The first "HH:mm" in it counts: read it with `getTimeOnly`. */
  start_day_at?: string | null;
  bonuses?: Record<string, { state: null | 'pending' | 'approved' | 'declined'; discount?: string | number }>;
}

/** The body of a sign-in answer; the tokens come as headers. */
export interface SignInAnswer {
  '2fa'?: boolean;
  has_2fa?: boolean;
  require_2fa?: boolean;
  message?: string;
  /** After a social sign-in that still needs the one-time code. */
  email?: string;
}

export interface SavedDevice {
  id: number;
  browser: string | null;
  os: string | null;
  created_at: IsoDateTime;
  location: string | null;
}

type Frequency = 'immediate' | 'throttled' | 'none';

export interface PushSettings {
  post_failed: { frequency: Frequency };
  post_note: boolean;
  post_pending_approval: boolean;
  post_approved: boolean;
  post_declined: boolean;
  empty_queue: boolean;
  reauth: boolean;
  marketing: boolean;
}

export interface EmailSettings {
  post_failed: { frequency: Frequency | 'daily' };
  pdf_reports: { frequency: 'weekly' | 'monthly' | 'none'; combined: boolean };
  post_note: boolean;
  reauth: boolean;
  post_pending_approval: { email: boolean };
  post_approved: { email: boolean };
  post_declined: { email: boolean };
  empty_queue: { email: boolean };
  ambassador_rankings: boolean;
  ambassador_commission: boolean;
  ambassador_payout: boolean;
  marketing: { announcements: boolean; newsletter: boolean; tips: boolean };
}

export interface Release {
  latest?: { ios: string; android: string; title: string; updates?: string[] };
  minimum?: { ios: string; android: string };
}
