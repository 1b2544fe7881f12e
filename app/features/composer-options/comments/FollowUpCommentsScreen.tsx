import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostEditFollowUpComments, newPostSetFollowUpComments, takesComments } from '@/features/composer-state';
import { showError, showSuccess } from '@/foundation/banners';
import type { FollowUpComment, Network } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import {
  ActionSheet,
  Button,
  CancelAndSave,
  DoubleTapShield,
  FormScreen,
  Text,
  useHeaderTitle,
  useOverlay,
  type RouteProps,
} from '@/kit';
import { AccountSwitch, LeftOutAccounts } from '../fields/AccountStrips';
import { useAccountsFor } from '../fields/useAccountsFor';
import { saveOption } from '../saveOption';
import { commentLimit, commentsToStore, isThread } from './commentRules';
import { FollowUpCommentActionSheet } from './FollowUpCommentActionSheet';
import { FollowUpCommentItem } from './FollowUpCommentItem';

/** The comments that the service puts under the post of each account. */
export function FollowUpCommentsScreen({ navigation }: RouteProps<'FollowUpCommentsScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const stored = useAppSelector(state => state.newPost.followUpComments);
  const { eligible, others, current, setCurrent } = useAccountsFor(takesComments);
  const [comments, setComments] = useState(stored ?? {});
  /** Opened with the comment's place in the list: for a new one, the end. */
  const sheet = useOverlay<number>();

  const list = (current && comments[current.id]) ?? [];
  const setList = (next: FollowUpComment[]) => current && setComments({ ...comments, [current.id]: next });

  const isThreadMaker = isThread(current?.provider);
  useHeaderTitle(translate(isThreadMaker ? AppStrings.NEW_POST_THREAD_MAKER : AppStrings.NEW_POST_FOLLOW_UP_COMMENTS));

  const handleAddPress = (network: Network) => {
    const { most, refusal } = commentLimit(network);
    if (list.length < most) sheet.open(list.length);
    else showError(translate(refusal));
  };

  const putComment = (comment: FollowUpComment, index: number) => {
    setList([...list.slice(0, index), comment, ...list.slice(index + 1)]);
    sheet.hide();
  };

  async function onSavePress() {
    const isTaken = await dispatch(
      saveOption(
        (postId, accountId) => newPostEditFollowUpComments(postId, accountId, comments[accountId]),
        () => showSuccess(translate(AppStrings.NEW_POST_FOLLOW_UP_COMMENTS_SUCCESSFULLY_EDITED)),
      ),
    );
    if (!isTaken) return;
    dispatch(newPostSetFollowUpComments(commentsToStore(comments)));
    if (navigation.isFocused()) navigation.goBack();
  }

  const edited = sheet.value ?? 0;
  return (
    <FormScreen footer={<CancelAndSave canSave={Boolean(current)} onSave={onSavePress} onCancel={navigation.goBack} />}>
      {current && (
        <>
          <Text color="textMuted">
            {translate(
              current.provider === 'mastodon'
                ? AppStrings.NEW_POST_MASTODON_AUTOMATIC_FOLLOW_UP_COMMENT
                : AppStrings.NEW_POST_AUTOMATIC_FOLLOW_UP_COMMENT,
            )}
          </Text>
          <AccountSwitch accounts={eligible} current={current} onChange={setCurrent} />
          <Button
            buttonType="tertiary"
            title={isThreadMaker ? AppStrings.NEW_POST_MAKE_A_THREAD : AppStrings.NEW_POST_ADD_FOLLOW_UP_COMMENT}
            onPress={() => handleAddPress(current.provider)}
          />
          {list.map((item, index) => (
            <FollowUpCommentItem
              key={index}
              item={item}
              index={index}
              provider={current.provider}
              onEditPress={sheet.open}
              onDeletePress={() => setList(list.filter((_, other) => other !== index))}
            />
          ))}
          {/* The next comment moves up under the finger that has deleted one. */}
          <DoubleTapShield key={list.length} />
        </>
      )}
      <LeftOutAccounts notice={AppStrings.NEW_POST_FOLLOW_UP_COMMENT_NON_ELIGIBLE_ACCOUNTS} accounts={others} />
      {current && (
        <ActionSheet
          {...sheet.props}
          title={translate(AppStrings.FOLLOW_UP_COMMENTS_COMMENT_NUMBER, { number: edited + 1 })}
          hasOwnScroll
        >
          <FollowUpCommentActionSheet
            selectedAccount={current}
            commentToEdit={list[edited]}
            onSave={comment => putComment(comment, edited)}
          />
        </ActionSheet>
      )}
    </FormScreen>
  );
}
