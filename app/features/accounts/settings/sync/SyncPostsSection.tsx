import { useState } from 'react';
import { syncSocialAccountPosts } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Icon } from '@/foundation/icons';
import { dateFormatterOptions, useNow, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, CancelAndSave, PopUp, Text, TextInput, useOverlay } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';
import { reportChange } from '../../reportChange';
import { useChosenAccount } from '../chosenAccount';
import { Section } from '../Section';

/** Imports the posts that were published elsewhere, from a chosen day on. */
export function SyncPostsSection() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const time = useTime();
  const now = useNow();
  const { account } = useChosenAccount();
  const isStarting = useAppSelector(state => state.socialAccountSettings.syncSocialAccountPostsLoading);
  const popUp = useOverlay();
  const picker = useOverlay<{ now: number }>();
  const [from, setFrom] = useState(Date.now);

  const [purpose = '', lastSync = ''] = translate(AppStrings.SETTINGS_IMPORT_AND_SYNC_POSTS_PUBLISHED_OUTSIDE_KAVORI, {
    datetime: time.ago(account.last_posts_sync, now),
  }).split(/\s*\n\s*/);

  const start = async () => {
    const result = await dispatch(syncSocialAccountPosts(account.provider, account.id, from));
    if (dispatch(reportChange(result))) await popUp.close();
  };

  return (
    <Section
      title={AppStrings.SETTINGS_SYNC_POSTS}
      description={account.last_posts_sync ? `${purpose}\n${lastSync}` : purpose}
      action={
        <Button
          small
          title={account.posts_sync_in_queue ? AppStrings.EXPLORE_SYNCING_IN_PROGRESS : AppStrings.SETTINGS_SYNC}
          isDisabled={account.posts_sync_in_queue}
          onPress={() => popUp.open()}
        />
      }
    >
      <PopUp
        {...popUp.props}
        title={translate(AppStrings.SETTINGS_SYNC_POSTS)}
        footer={
          <CancelAndSave
            saveTitle={AppStrings.SETTINGS_SYNC}
            isLoading={isStarting}
            onSave={start}
            onCancel={popUp.hide}
          />
        }
      >
        <Text variant="tags">{translate(AppStrings.SETTINGS_SELECT_A_DATE_TO_SYNC_FROM)}</Text>
        <TextInput
          label={translate(AppStrings.APP_CHOOSE_DATE)}
          value={time.format(from, dateFormatterOptions.longDateFormat)}
          right={<Icon name="calendar" color="textMuted" />}
          onPress={() => picker.open({ now: Date.now() })}
        />
        <Text color="textMuted">
          {translate(AppStrings.SETTINGS_SYNC_POSTS_PUBLISHED_OUTSIDE_KAVORI)}{' '}
          {translate(AppStrings.SETTINGS_YOU_WILL_RECEIVE_NOTIFICATION_ONCE_SYNCING_COMPLETE)}
        </Text>
      </PopUp>
      <DateTimePicker
        {...picker.props}
        mode="date"
        date={from}
        maximumDate={picker.value?.now}
        onCancel={picker.hide}
        onConfirm={instant => {
          setFrom(instant);
          picker.hide();
        }}
      />
    </Section>
  );
}
