import { infoType } from '@/foundation/tables/infoType';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { copyPostText, humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, useTranslation } from '@/i18n';
import {
  ActionSheet,
  Button,
  FormScreen,
  InfoText,
  PopUp,
  PostText,
  ProgressPopUp,
  Touchable,
  type RouteProps,
} from '@/kit';
import { PostHeader } from '../header/PostHeader';
import { PostDetailsMedia } from '../media/PostDetailsMedia';
import { PostWaits } from '../menu/PostWaits';
import { MissingPost } from '../MissingPost';
import { useShownPost } from '../useShownPost';
import { ThreadsContainer } from './ThreadsContainer';
import { ThreadsTutorial } from './ThreadsTutorial';
import { useReminder } from './useReminder';

/** A post that the user publishes by hand, in its network's own app. */
export function ReminderPostScreen({ route: { params } }: RouteProps<'ReminderPostScreen'>) {
  const { translate } = useTranslation();
  const { post, ...load } = useShownPost(params, { needsAccount: true });
  const { progress, tutorial, isPublishing, start, onContinue } = useReminder(post);
  if (!post) return <MissingPost {...load} />;

  const provider = post.account?.provider;
  const isThreads = provider === 'threads';
  // Without its account the post does not tell its network.
  const appName = provider ? humanizeSocialNetworkName(provider) : '…';

  const openButton = (
    <Button
      noTranslation
      title={translate(AppStrings.POST_DETAILS_OPEN_IN, { provider: appName })}
      isDisabled={!provider}
      isLoading={isPublishing}
      onPress={start}
    />
  );

  return (
    <>
      <FormScreen footer={openButton}>
        <InfoText
          type={infoType.info}
          text={translate(AppStrings.POST_DETAILS_READY_FOR_REMINDER)}
          onPress={isThreads ? () => tutorial.open() : undefined}
        />
        <PostHeader post={post} hasBorder={false} />
        {post.text ? (
          <Touchable
            onPress={() => copyWithBanner(copyPostText(post), AppStrings.POST_DETAILS_TEXT_COPIED_TO_CLIPBOARD)}
          >
            <PostText variant="body" text={post.text} linkDefault={false} />
          </Touchable>
        ) : null}
        <PostDetailsMedia post={post} isReminder />
        {isThreads && post.comments?.length ? <ThreadsContainer post={post} /> : null}
        {post.state === 'failed' && post.error ? <InfoText type={infoType.error} text={post.error} /> : null}
      </FormScreen>
      <PopUp {...progress.props} label={translate(AppStrings.POST_DETAILS_PREPARING_YOUR_POST)}>
        <ProgressPopUp
          title={AppStrings.POST_DETAILS_PREPARING_YOUR_POST}
          subtitle={AppStrings.POST_DETAILS_PREPARING_YOUR_POST_DESCRIPTION}
        />
      </PopUp>
      <ActionSheet {...tutorial.props} title={translate(AppStrings.POST_DETAILS_HOW_IT_WILL_WORK)}>
        {provider && <ThreadsTutorial provider={provider} onContinue={onContinue} onCancel={tutorial.hide} />}
      </ActionSheet>
      <PostWaits />
    </>
  );
}
