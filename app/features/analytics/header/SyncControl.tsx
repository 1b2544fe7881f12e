import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, IconButton, Indicator, PopUp, Text, useOverlay } from '@/kit';
import { DateField } from '@/kit/dateTime';
import { syncAnalytics } from '../actions/account';

/** Has the service gather the post insights again, from a chosen day on. */
export function SyncControl({ accountId }: { accountId: Id | undefined }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isSyncing = useAppSelector(state => state.analytics.syncAnalyticsLoading);
  const [date, setDate] = useState(() => new Date().toISOString());
  const popUp = useOverlay();
  const title = translate(AppStrings.ANALYTICS_SYNC_INSIGHTS);

  const sync = async () => {
    if (!wentThrough(await dispatch(syncAnalytics(date, accountId)))) return;
    popUp.hide();
    showSuccess(translate(AppStrings.ANALYTICS_SYNCING));
  };

  return (
    <>
      {isSyncing ? (
        <Indicator size={22} style={styles.spinner} />
      ) : (
        <IconButton icon="cloudSync" color="textMuted" label={title} onPress={() => popUp.open()} />
      )}
      <PopUp
        {...popUp.props}
        title={title}
        footer={
          <CancelAndSave
            saveTitle={AppStrings.PLACEHOLDERS_SYNC}
            isLoading={isSyncing}
            onSave={sync}
            onCancel={popUp.hide}
          />
        }
      >
        <DateField
          showsTitle
          title={AppStrings.ANALYTICS_SYNC_DATE_RANGE}
          value={date}
          boundsAt={now => ({ maximumDate: now })}
          onChange={setDate}
        />
        <Text>{translate(AppStrings.ANALYTICS_SYNC_DATE_DESCRIPTION)}</Text>
        <Text color="textMuted">{translate(AppStrings.ANALYTICS_SYNC_DATE_FOOTER)}</Text>
      </PopUp>
    </>
  );
}

const styles = StyleSheet.create({ spinner: { width: TAP_TARGET } });
