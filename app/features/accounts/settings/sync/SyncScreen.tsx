import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { autoSyncOptions, syncSocialAccountInfo, type AutoSyncOption } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, type Result } from '@/core/request';
import { helpArticles } from '@/foundation/config';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, CheckboxWithText, Divider, InfoText, openLink } from '@/kit';
import { reportChange } from '../../reportChange';
import { useChosenAccount } from '../chosenAccount';
import { Section } from '../Section';
import { SettingsForm } from '../SettingsForm';
import { SyncPostsSection } from './SyncPostsSection';

type Key = AutoSyncOption['key'];

export function SyncScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account } = useChosenAccount();
  const isSyncingInfo = useAppSelector(state => state.socialAccountSettings.syncSocialAccountInfoLoading);
  const isSaving = useAppSelector(state => state.socialAccountSettings.autoSyncSocialAccountLoading);
  const isPinterest = account.provider === 'pinterest';
  const [changes, setChanges] = useState<Partial<Record<Key, boolean>>>({});
  const isOn = (key: Key) => changes[key] ?? Boolean(account[key]);
  useImportNews(account.posts_sync_in_queue);

  const syncInfo = async () => {
    const result = await dispatch(syncSocialAccountInfo(account.provider, account.id));
    dispatch(reportChange(result, translate(AppStrings.SETTINGS_SUCCESSFULLY_SYNCED)));
  };

  // One after the other, since each answer is the whole account.
  const save = async () => {
    const keys: Key[] = ['auto_sync_posts', 'sync_media'];
    if (isPinterest) keys.push('sync_non_admin_posts');
    const results: Result[] = [];
    for (const key of keys) results.push(await dispatch(autoSyncOptions(account.id, { key, value: isOn(key) })));
    return results.find(failed) ?? results.at(-1);
  };

  const checkbox = (key: Key, text: TextKey) => (
    <CheckboxWithText text={text} checked={isOn(key)} onPress={() => setChanges({ ...changes, [key]: !isOn(key) })} />
  );

  return (
    <SettingsForm save={save} success={translate(AppStrings.SETTINGS_UPDATED_SYNC_SETTINGS)} isSaving={isSaving}>
      <Section
        title={AppStrings.SETTINGS_SYNC_INFO}
        description={translate(AppStrings.SETTINGS_SYNC_ACCOUNT_INFO)}
        action={<Button small title={AppStrings.SETTINGS_SYNC} isLoading={isSyncingInfo} onPress={syncInfo} />}
      />
      <Divider />
      <SyncPostsSection />
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.SETTINGS_GET_BETTER_OVERVIEW_OF_YOUR_CONTENT)}
        pressableText={translate(AppStrings.MEDIA_PRESS_TO_LEARN_MORE)}
        onPress={() => openLink(helpArticles.syncPosts)}
      />
      <Divider />
      <Section
        title={AppStrings.SETTINGS_AUTO_SYNC}
        description={translate(AppStrings.SETTINGS_KAVORI_AUTOMATICALLY_IMPORT_PUBLISHED_POSTS)}
      >
        <View>
          {checkbox('auto_sync_posts', AppStrings.SETTINGS_AUTOMATICALLY_SYNC_POSTS)}
          {isPinterest && checkbox('sync_non_admin_posts', AppStrings.SETTINGS_SYNC_SAVED_PINS)}
          {checkbox('sync_media', AppStrings.SETTINGS_ADD_PHOTOS_FROM_SYNCED_POSTS)}
        </View>
      </Section>
    </SettingsForm>
  );
}

/** Only a notification tells that an import has ended. Each new one makes the notifications load again. */
function useImportNews(isImporting: boolean | undefined) {
  const dispatch = useAppDispatch();
  const isNotified = useAppSelector(state => state.notifications.notificationsLoading);

  useEffect(() => {
    if (isNotified) void dispatch(getAccounts());
  }, [isNotified, dispatch]);

  // That notification may have come while this screen was closed.
  const catchUp = useEffectEvent(() => isImporting && !isNotified && dispatch(getAccounts()));
  useEffect(() => void catchUp(), []);
}
