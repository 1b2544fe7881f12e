import type { EmailSettings, PushSettings } from '@/foundation/records';

import { is, isRecord } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { stateOf, type UserRow } from '../state/db';

const settingsOf = stateOf((_user: UserRow): { push: PushSettings; email: EmailSettings } => ({
  push: {
    post_failed: { frequency: 'immediate' },
    post_note: true,
    post_pending_approval: true,
    post_approved: true,
    post_declined: true,
    empty_queue: false,
    reauth: true,
    marketing: false,
  },
  email: {
    post_failed: { frequency: 'daily' },
    pdf_reports: { frequency: 'monthly', combined: true },
    post_note: false,
    reauth: true,
    post_pending_approval: { email: true },
    post_approved: { email: false },
    post_declined: { email: true },
    empty_queue: { email: true },
    ambassador_rankings: false,
    ambassador_commission: true,
    ambassador_payout: true,
    marketing: { announcements: false, newsletter: true, tips: false },
  },
}));

const frequencies: Partial<Record<string, string[]>> = {
  'push.post_failed.frequency': ['immediate', 'throttled', 'none'],
  'email.post_failed.frequency': ['immediate', 'throttled', 'daily', 'none'],
  'email.pdf_reports.frequency': ['weekly', 'monthly', 'none'],
};

/** `change` holds only the settings to change. Each must exist already, and keep its type. */
function merged(held: unknown, change: unknown, path: string): unknown {
  if (typeof held === 'boolean') return is.flag(change, path);
  if (typeof held === 'string') return is.oneOf(frequencies[path] ?? [])(change, path);
  if (!isRecord(held) || !isRecord(change)) refuse(422, `The setting ${path} is unknown.`);
  const changes = Object.entries(change).map(([key, value]) => [key, merged(held[key], value, `${path}.${key}`)]);
  return { ...held, ...Object.fromEntries(changes) };
}

const channel = is.oneOf(['push', 'email']);

export const notificationSettingsRoutes = [
  route.user(
    'GET /api/v1/settings/notifications/:type',
    {},
    ({ user, params }) => settingsOf(user)[channel(params.type, 'type')],
  ),

  route.user('PUT /api/v1/settings/notifications/:type', {}, ({ user, params, uncheckedBody }) => {
    const settings = settingsOf(user)[channel(params.type, 'type')];
    return Object.assign(settings, merged(settings, uncheckedBody, params.type));
  }),
];
