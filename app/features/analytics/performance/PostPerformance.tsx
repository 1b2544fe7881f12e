import {
  CommentEditor,
  CommentList,
  ConversationScreen,
  PostActions,
  PostDetailsMedia,
  PostHeader,
  useComments,
} from '@/features/post-details';
import type { Id, MeasuredPost, Network } from '@/foundation/records';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, type TextKey } from '@/i18n';
import { EmptyPlaceholder, Indicator, PostText, useMoreButton, useOverlay } from '@/kit';
import { MetricCards } from '../figures/MetricCards';
import type { ShownMetric } from '../figures/metrics';
import { SteppingBar } from './SteppingBar';
import type { Stepper } from './useStepper';

interface Props {
  /** The post with its account. Absent while the next page of posts is awaited. */
  post:
    (MeasuredPost & { account?: { id: Id; name: string; picture?: string | null; provider?: Network } }) | undefined;
  metrics: readonly ShownMetric[];
  /** Without one there is no Previous and Next. */
  stepper?: Stepper;
  /** Somebody else's post: it has comments, whose editor takes the bottom, so the steps stand above. */
  isForeign?: boolean;
  /** The banner for a comment that did not go out. */
  addFailure?: TextKey;
}

/** The whole screen of one post with its figures, be it the user's, a competitor's or a trending one. */
export function PostPerformance({ post, metrics, stepper, isForeign = false, addFailure }: Props) {
  const sheet = useOverlay();
  const comments = useComments(isForeign ? post : undefined, { addFailure });
  useMoreButton(post && sheet.open);

  const steps = stepper && <SteppingBar stepper={stepper} isSpread={isForeign} />;
  const standIn = stepper?.isWaiting ? (
    <Indicator style={sharedStyles.fill} />
  ) : (
    <EmptyPlaceholder description={AppStrings.ANALYTICS_NO_POST_INSIGHTS} />
  );

  return (
    <>
      <ConversationScreen
        contentKey={post?.id}
        header={isForeign && steps}
        footer={isForeign ? <CommentEditor thread={comments} /> : steps}
      >
        {post ? (
          <>
            <PostHeader post={post} isTrendingPost />
            {post.text || post.excerpt ? <PostText variant="body" text={post.text || post.excerpt} /> : null}
            <PostDetailsMedia post={post} />
            <MetricCards metrics={metrics} />
            <CommentList thread={comments} />
          </>
        ) : (
          standIn
        )}
      </ConversationScreen>
      <PostActions sheet={sheet} post={post} isInsight />
    </>
  );
}
