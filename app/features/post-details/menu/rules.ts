// What the networks let the service do with a post.
import type { Label, MeasuredPost, Post } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { publishedTraits } from '@/foundation/tables/networkTraits';

export function isDeletable({ account, state }: Post): boolean {
  if (!account || !state?.includes('published')) return true;
  return publishedTraits[account.provider]?.removal !== 'none' && account.type !== 'fb_group';
}

/** The user publishes it in the network's own app. */
export const isPostedByHand = ({ account, details }: Post) =>
  Boolean(details?.reminder && account?.provider !== 'tiktok') ||
  account?.type === 'fb_profile' ||
  account?.type === 'fb_group';

/** Whether one of the post's labels is no longer as the workspace has it. */
export const hasStaleLabels = ({ labels }: Post, saved: readonly Label[]) =>
  labels?.some(
    held => !saved.some(({ id, name, color }) => sameId(id, held.id) && name === held.name && color === held.color),
  );

/** An analysed post has a post's content. It lacks the state and the author, which none of its rows relies on. */
export const asPost = (post: Post | MeasuredPost) => ({ ...post, details: post.details ?? {} }) as Post;
