import { StyleSheet } from 'react-native';
import { Image } from '@/device/image';
import { Icon } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { fbPresetImageURLHighRes } from '@/foundation/tables/facebookBackgrounds';
import { infoType } from '@/foundation/tables/infoType';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, Card, InfoText, LabelsList, openLink, PostText, Text } from '@/kit';
import { PostDetailsMedia } from '../media/PostDetailsMedia';
import { GoogleAction, GoogleTitle } from './GoogleBlocks';
import { IconLine } from './IconLine';
import { PollView } from './PollView';
import { invitationOf, showsTitle } from './rules';

/** All that the post holds, and how its publishing went. */
export function PostContent({ post }: { post: Post }) {
  const { translate } = useTranslation();
  const { state, title, labels, error } = post;
  const details = post.details ?? {};
  const provider = post.account?.provider;
  const text = post.text || post.excerpt;
  const invitation = invitationOf(post);

  return (
    <>
      {title && showsTitle(post) ? <Text variant="subheading">{title}</Text> : null}
      {details.community && (
        <IconLine icon="users" color="textMuted">
          {translate(AppStrings.NEW_POST_COMMUNITY_DETAILS, { comm: details.community.name })}
        </IconLine>
      )}
      {provider === 'google' && <GoogleTitle details={details} />}
      {text ? <PostText variant="body" text={text} /> : null}
      {details.type === 'document' && <PostTitleWithPages post={post} />}
      {labels?.length ? (
        <LabelsList labels={labels} style={sharedStyles.edgeToEdge} contentContainerStyle={styles.chips} />
      ) : null}
      {details.text_format_preset_id ? (
        <Card flush kind="quiet" style={styles.start}>
          <Image source={fbPresetImageURLHighRes(details.text_format_preset_id)} style={styles.background} />
        </Card>
      ) : null}
      {post.type === 'poll' && <PollView poll={post} />}
      <PostDetailsMedia post={post} />
      {invitation ? (
        <InfoText
          type={infoType.warning}
          customIcon={<Icon name="link" size={18} color="warningText" />}
          text={translate(AppStrings.POST_DETAILS_COPY_INVITATION_LINK)}
          onPress={() => copyWithBanner(invitation, AppStrings.POST_DETAILS_INVITATION_LINK_COPIED)}
        />
      ) : null}
      {provider === 'google' && <GoogleAction details={details} url={post.url} />}
      <PostDetailsSocialInfoView post={post} />
      {(state === 'failed' || state === 'recycling_failed') && error ? (
        <InfoText type={infoType.error} text={error} />
      ) : null}
      {provider === 'tiktok' && state === 'published' && !post.post_link && (
        <InfoText type={infoType.warning} text={translate(AppStrings.POST_DETAILS_TIKTOK_READY)} />
      )}
    </>
  );
}

function PostTitleWithPages({ post }: { post: Post }) {
  const length = post.media?.length ?? 0;
  return (
    <Text variant="tags">
      <LocalizedText
        textKey={AppStrings.POST_DETAILS_POST_TITLE_WITH_PAGES}
        options={{ title: post.title ?? '', length, count: length || 1 }}
        components={{ styled: <Text color="textMuted" /> }}
      />
    </Text>
  );
}

const googleLinkTitles = { offer: AppStrings.POST_DETAILS_VIEW_OFFER, event: AppStrings.POST_DETAILS_VIEW_EVENT };

/** The way to the post on its network. */
function PostDetailsSocialInfoView({ post: { state, post_link, account, details } }: { post: Post }) {
  if (!post_link || state === 'published_deleted') return null;
  const kind = account?.provider === 'google' ? details?.type : undefined;
  const title = kind === 'offer' || kind === 'event' ? googleLinkTitles[kind] : AppStrings.POST_DETAILS_VIEW_POST;
  return (
    <Button small icon="externalLink" title={title} onPress={() => openLink(post_link)} buttonStyle={styles.end} />
  );
}

const styles = StyleSheet.create({
  chips: { paddingHorizontal: spacing.xl },
  background: { width: normalize(280), height: normalize(280) },
  start: { alignSelf: 'flex-start' },
  end: { alignSelf: 'flex-end' },
});
