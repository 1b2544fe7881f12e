import type { Account, ContentFields, Post, Role } from '@/foundation/records';
import { providersWith } from '@/foundation/tables/networks';
import { publishedTraits, textTraits } from '@/foundation/tables/networkTraits';

/** Whether the post's network shows its title. */
export function showsTitle({ account, type, details }: Post): boolean {
  switch (account && textTraits[account.provider]?.titles) {
    case 'spoiler':
      return true;
    case 'all':
    case 'articles':
      return !details?.reminder;
    case 'photos':
      return type === 'photo' && !details?.reminder;
    case 'videos':
      return (
        (type === 'video' && details?.type !== 'reel' && details?.type !== 'story') || details?.type === 'document'
      );
    default:
      return false;
  }
}

/** The page where a Facebook collaborator accepts the invitation. */
export const invitationOf = ({ account, state, media }: Post) =>
  account?.provider === 'facebook' && state === 'published'
    ? media?.[0]?.collaborator_tags?.[0]?.invitation
    : undefined;

/** The types of account whose posts get comments. Most are named after their network. */
const commentedTypes = new Set<string | undefined>([
  ...providersWith(publishedTraits, ({ comments }) => comments),
  'fb_page',
  'ig_business',
  'in_page',
  'in_profile',
]);

/** `opened` is the post that the screen was opened with, if any. */
export function hasComments(post: Post, opened: Post | undefined): boolean {
  if (post.state !== 'published') return false;
  if (commentedTypes.has(post.account_type) || commentedTypes.has(post.account?.type)) return true;
  return Boolean(opened?.details?.reminder) || ['fb_profile', 'fb_group'].includes(opened?.account?.type ?? '');
}

/**
 * What an approver judges, as one text to compare. It leaves out what the service may give differently at each load,
 * such as addresses.
 */
export function contentOf({ details, link, sublinks, media, ...post }: Post) {
  const content: Record<keyof ContentFields, unknown> = {
    type: post.type,
    text: post.text,
    title: post.title,
    url: post.url,
    // What `PostContent` shows of them.
    details: [
      [details?.title, details?.start, details?.end, details?.coupon],
      details?.community?.name,
      details?.text_format_preset_id,
    ],
    media: media?.map(({ id }) => id),
    link: link?.url,
    sublinks: (sublinks ?? []).map(({ url }) => url),
    question: post.question,
    options: post.options,
    duration: post.duration,
  };
  return JSON.stringify([post.scheduled_at, ...Object.values(content)]);
}

type Decided = Pick<Post, 'state' | 'approval_needed_by' | 'approved_by'> & {
  account?: Pick<Account, 'post_approval'>;
};

const approverIn = (role: Role | undefined) => (role === 'owner' ? 'admin' : role);

/** Whether somebody in this role has approved the post. */
export const isApprovedBy = (role: Role | undefined, { approved_by }: Pick<Decided, 'approved_by'>): boolean =>
  Boolean(approved_by?.some(approver => approver === approverIn(role)));

/** Whether the post waits for the word of somebody in this role. */
export function awaitsApprovalOf(role: Role | undefined, post: Decided): boolean {
  const approver = approverIn(role);
  const isWanted = post.approval_needed_by?.some(needed => needed === approver) && !isApprovedBy(role, post);
  if (!isWanted || !/pending|declined/.test(post.state)) return false;
  return approver !== 'client' || Boolean(post.account?.post_approval);
}

/** A scheduled post that was declined can only be approved. */
export const mayBeDeclinedBy = (role: Role | undefined, post: Decided) =>
  awaitsApprovalOf(role, post) && post.state !== 'scheduled_declined';

/** Adds the reason as the note's last lines, but only once: the post may be open in two screens, and each adds it. */
export const noteWithReason = (note: string, reason: string) =>
  `\n${note}`.endsWith(`\n${reason}`) ? note : [note, reason].filter(Boolean).join('\n');
