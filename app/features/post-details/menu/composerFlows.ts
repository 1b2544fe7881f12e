// The menu rows that hand the post to the composer.
import { wentThrough } from '@/core/request';
import { openComposer, shareLink, vacateComposer } from '@/features/composer';
import { prepareEditPost, reusePost, validateMedia } from '@/features/composer-state';
import { alert } from '@/foundation/dialogs';
import { sameId } from '@/foundation/rules/ids';
import { isEditable } from '@/foundation/rules/postState';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, translate } from '@/i18n';
import { navigate, openLink } from '@/kit';
import { getLatest } from '../outcome';
import type { Flow, FlowContext } from './flows';

/** The post, with its media as the networks judge them today. None if that can't be found out. */
async function validated({ post, dispatch }: FlowContext) {
  const isSyncedVideo = post.source === 'sync' && post.type === 'video';
  const ids = post.media?.flatMap(({ id }) => id ?? []) ?? [];
  if (ids.length === 0 || isSyncedVideo) return post;
  const result = await dispatch(validateMedia(ids));
  if (!wentThrough(result)) return undefined;
  const media = post.media?.map(item => {
    const judged = result.payload.data.media?.find(({ id }) => sameId(id, item.id));
    return judged ? { ...item, validity: judged.validity } : item;
  });
  return { ...post, media };
}

export const reuse: Flow = async context => {
  const post = await validated(context);
  if (post && context.isFocused()) await context.dispatch(openComposer(reusePost(post)));
};

export const edit: Flow = async ({ post, accounts, dispatch, isFocused }) => {
  // It may have gone out since it was loaded.
  const latest = isEditable(post) ? await dispatch(getLatest(post)) : post;
  if (!latest || !isFocused()) return;
  const provider = humanizeSocialNetworkName(post.account?.provider);
  if (isEditable(latest)) await dispatch(openComposer(prepareEditPost(latest, accounts)));
  else void alert(translate(AppStrings.POST_DETAILS_EDITING_NOT_SUPPORTED, { provider }));
};

export const share: Flow = async ({ post, dispatch }) => {
  if (post.post_link) await dispatch(shareLink(post.post_link));
};

export const viewPost: Flow = async ({ post, accounts, dispatch }) => {
  if (post.post_link) return openLink(post.post_link);
  if (!(await dispatch(vacateComposer()))) return;
  dispatch(prepareEditPost(post, accounts));
  navigate('PostPreviewScreen', { editMode: true });
};
