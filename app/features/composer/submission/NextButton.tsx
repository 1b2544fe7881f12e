import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { flushEditors } from '@/features/text-editor';
import { MINUTE } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, Button, NewPostProgressLoading, PopUp, useOverlay } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';
import { isReadyToSend } from './checks';
import { CreateDraftPopup } from './CreateDraftPopup';
import { offeredMethods, type Method } from './methods';
import { useMethods } from './useMethods';
import { useSubmission } from './useSubmission';

/** "Next", and all that follows it until the post is sent. */
export function NextButton() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isFromCalendar = useAppSelector(state => state.newPost.newPostCreateFromCalendar);
  const lastDate = useAppSelector(state => state.newPost.newPostLastScheduledDate);
  const sheet = useOverlay();
  const { progress, createPost, speakRefusals } = useSubmission();
  const { picker, privacy, onMethodSelected, onDatePicked, onPrivacyChosen } = useMethods(createPost);
  const now = picker.value?.openedAt ?? 0;

  const onNextPress = () => {
    flushEditors();
    if (dispatch(isReadyToSend())) sheet.open();
  };

  const choose = async (method: Method) => {
    await sheet.close();
    onMethodSelected(method);
  };

  return (
    <>
      <Button title={AppStrings.PLACEHOLDERS_NEXT} onPress={onNextPress} />
      <ActionSheet
        {...sheet.props}
        label={translate(AppStrings.PLACEHOLDERS_NEXT)}
        footer={<Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={sheet.hide} />}
      >
        {offeredMethods(isFromCalendar).map(({ method, title, icon }) => (
          <ActionItem key={method} title={title} icon={icon} onPress={() => choose(method)} />
        ))}
      </ActionSheet>
      <DateTimePicker
        mode="datetime"
        isVisible={picker.isVisible}
        date={lastDate ?? now + 5 * MINUTE}
        minimumDate={now + MINUTE}
        onConfirm={onDatePicked}
        onCancel={picker.hide}
      />
      <ActionSheet {...privacy.props} label={translate(AppStrings.DRAFTS_DRAFT_IDEA_PRIVACY)}>
        <CreateDraftPopup onPress={onPrivacyChosen} />
      </ActionSheet>
      <PopUp
        isVisible={progress !== undefined}
        label={translate(AppStrings.NEW_POST_NEW_POST)}
        onHidden={speakRefusals}
      >
        {progress && <NewPostProgressLoading {...progress} />}
      </PopUp>
    </>
  );
}
