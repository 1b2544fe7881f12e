import { useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Text, TextInput, usePressLock } from '@/kit';
import { reportPost } from '../actions';

/** The content of the pop-up in which the user says what is wrong with somebody else's post. */
export function ReportContent({ postId, onCancel }: { postId: Id; onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [text, setText] = useState('');

  const { press: report, isLocked: isBusy } = usePressLock(async () => {
    if (!wentThrough(await dispatch(reportPost(postId, text)))) return;
    onCancel();
    showSuccess(translate(AppStrings.NEW_POST_CONTENT_SUCCESSFULLY_SUBMITTED));
  });

  return (
    <>
      <Text color="textMuted">{translate(AppStrings.NEW_POST_REPORT_CONTENT_DESCRIPTION)}</Text>
      <TextInput
        multiline
        placeholder={AppStrings.NEW_POST_DESCRIBE_INAPPROPRIATE_CONTENT}
        value={text}
        onChangeText={setText}
      />
      <CancelAndSave
        saveTitle={AppStrings.PLACEHOLDERS_REPORT}
        canSave={text !== ''}
        canCancel={!isBusy}
        isLoading={isBusy}
        onSave={report}
        onCancel={onCancel}
      />
    </>
  );
}
