import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { getPost, reschedulePost } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { editPost } from '@/features/composer-state';
import type { ChosenLabel, Id, MeasuredPost, Post } from '@/foundation/records';
import { onLatest } from '@/foundation/rules/onLatest';
import { maximumAllowedLabels } from '@/foundation/tables/limits';
import { postActions } from '@/foundation/tables/postActions';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, AddLabel, NewPostProgressLoading, PopUp, useOverlay } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';
import { changePost, getLatest } from '../outcome';
import { EditPostActionSheet } from './EditPostActionSheet';
import type { Flow } from './flows';
import { ReportContent } from './ReportContent';
import { asPost, hasStaleLabels } from './rules';
import { usePostNow } from './usePostNow';
import { PostWaits } from './PostWaits';

const MINUTE = 60_000;
const REPORT_DELAY = 3000;

interface Props<Shown> {
  /** From `useOverlay`: the host opens it. A list opens it with the post, and passes `sheet.value` as `post`. */
  sheet: Pick<ReturnType<typeof useOverlay>, 'isVisible' | 'close' | 'props'>;
  /** One of the workspace's posts comes with its `account`. */
  post: Shown;
  /** The post comes from analytics or explore. */
  isInsight?: boolean;
}

/** The menu of a post, with all that its rows open. */
export function PostActions({ post, ...props }: Props<Post | MeasuredPost | undefined>) {
  return post ? <Actions {...props} post={asPost(post)} /> : null;
}

function Actions({ sheet, post, isInsight }: Props<Post>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const time = useTime();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const savedLabels = useAppSelector(state => state.labels.labels);

  const isFocused = () => navigation.isFocused();
  const goBack = () => {
    if (isFocused() && navigation.canGoBack()) navigation.goBack();
  };

  const earliestDate = useOverlay<number>();
  // The labels that the post had when the dialog opened. A load may bring others meanwhile.
  const labels = useOverlay<Post['labels']>();
  // Keeps the post's id, since the host may show another post by the time the dialog opens.
  const report = useOverlay<Id>();
  const publishing = usePostNow(post, goBack);
  const reportTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reportTimer.current), []);

  const run = async (flow: Flow) => {
    // Ignores a second row that is pressed while the sheet slides away.
    if (!sheet.isVisible) return;
    await sheet.close();
    const dialogs = {
      pickDate: () => earliestDate.open(Date.now() + MINUTE),
      editLabels: () => labels.open(post.labels),
      publish: publishing.publish,
      report: () => {
        clearTimeout(reportTimer.current);
        reportTimer.current = setTimeout(() => report.open(post.id), REPORT_DELAY);
      },
    };
    await flow({ post, accounts: accounts ?? [], dispatch, isFocused, goBack, dialogs });
  };

  const saveDate = async (instant: number) => {
    earliestDate.hide();
    const change = reschedulePost(post.id, time.isoWithOffset(instant));
    await dispatch(changePost(change, AppStrings.POST_DETAILS_RESCHEDULE_SUCCESS));
  };

  const saveLabels = async (chosen: ChosenLabel[]) => {
    labels.hide();
    const latest = await dispatch(getLatest(post));
    if (!latest) return;
    const merged = onLatest<{ labels?: ChosenLabel[] }>({ labels: labels.value }, { labels: chosen }, latest);
    const change = editPost({ ...latest, ...merged });
    await dispatch(changePost(change, AppStrings.NEW_POST_LABELS_EDITED_SUCCESSFULLY));
  };

  // Cancel does not undo what the dialog has renamed, recoloured or deleted.
  const leaveLabels = () => {
    labels.hide();
    if (savedLabels && hasStaleLabels(post, savedLabels)) void dispatch(changePost(getPost(post.id)));
  };

  return (
    <>
      <ActionSheet {...sheet.props} label={translate(AppStrings.APP_MORE_ACTIONS)}>
        <EditPostActionSheet post={post} isInsight={isInsight} onMethodSelected={run} />
      </ActionSheet>
      <DateTimePicker
        isVisible={earliestDate.isVisible}
        mode="datetime"
        date={post.scheduled_at}
        minimumDate={earliestDate.value}
        onConfirm={saveDate}
        onCancel={earliestDate.hide}
      />
      <AddLabel
        {...labels.props}
        editMode
        selectedLabels={labels.value}
        maximumAllowedLabels={maximumAllowedLabels.post}
        onSave={saveLabels}
        onCancel={leaveLabels}
      />
      <PopUp {...publishing.popUp} label={translate(AppStrings.POST_DETAILS_POST_NOW_QUERY)}>
        <NewPostProgressLoading {...publishing.progress} postAction={postActions.postNow} />
      </PopUp>
      <PopUp {...report.props} title={translate(AppStrings.NEW_POST_REPORT_CONTENT)}>
        <ReportContent postId={report.value ?? post.id} onCancel={report.hide} />
      </PopUp>
      <PostWaits />
    </>
  );
}
