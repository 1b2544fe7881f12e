import { translate } from '@/i18n';
import { stateBadge } from './stateBadge';

const run = { recycling: true, scheduled_at: '2026-03-02T10:00:00Z' };

test.each([
  [{ state: 'published' }, 'Posting in progress...', 'accent'],
  [{ state: 'published', post_link: 'https://example.com/1', ...run }, 'Published', 'teal'],
  [{ state: 'published_deleted', ...run }, 'Deleted', 'error'],
  [{ state: 'recycling', ...run }, 'Recycle prediction', 'teal'],
  [{ state: 'recycling', recycling: true }, 'Recycling', 'accent'],
  [{ state: 'failed', ...run }, 'Failed', 'error'],
  [{ state: 'recycling_failed' }, 'Failed', 'accent'],
  [{ state: 'published_deleted' }, 'Deleted', 'error'],
  [{ state: 'draft_public' }, 'Public', 'success'],
] as const)('%j reads "%s"', (post, text, tone) => {
  const badge = stateBadge(post);
  expect([translate(badge.text), badge.tone]).toEqual([text, tone]);
});
