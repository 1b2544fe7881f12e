import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getMembersForSocialAccount, putMembersForSocialAccount } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, isUnanswered, succeeded, wentThrough } from '@/core/request';
import { helpArticles } from '@/foundation/config';
import { confirm } from '@/foundation/dialogs';
import type { MemberAccess } from '@/foundation/records';
import { onLatest } from '@/foundation/rules/onLatest';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FailedState, InfoText, LoadingShapes, openLink } from '@/kit';
import { useChosenAccount } from '../chosenAccount';
import { SettingsForm } from '../SettingsForm';
import { MemberAccessList } from './MemberAccessList';

export function MemberSettingsScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account, workspaceId } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.putMembersForSocialAccountLoading);
  const [loaded, setLoaded] = useState<{ members: MemberAccess[] }>();
  const [list, setList] = useState<MemberAccess[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const isUnsure = useRef(false);

  const getAccess = getMembersForSocialAccount(workspaceId, account.id);
  const load = () =>
    dispatch(getAccess).then(result => {
      setHasFailed(failed(result));
      if (!wentThrough(result, AppStrings.SETTINGS_ERROR_OCCURED_WHEN_RETREIVING_MEMBERS)) return;
      setLoaded(result.payload.data);
      setList(result.payload.data.members);
    });
  const loadOnce = useEffectEvent(load);
  useEffect(() => void loadOnce(), []);

  const save = async (members: MemberAccess[]) => {
    const isConfirmed = await confirm(
      translate(AppStrings.SETTINGS_ARE_YOU_SURE),
      translate(AppStrings.SETTINGS_CHANGE_PERMISSIONS_LEVELS_CONFIRMATION),
      { text: translate(AppStrings.PLACEHOLDERS_CONFIRM) },
    );
    if (!isConfirmed || !loaded) return undefined;
    const latest = await dispatch(getAccess);
    if (!succeeded(latest)) return latest;
    const merged = isUnsure.current ? { members } : onLatest(loaded, { members }, latest.payload.data);
    const result = await dispatch(putMembersForSocialAccount(workspaceId, account, merged.members));
    // The service may have it. Sent as a whole next time, the list can also take a right back.
    isUnsure.current = failed(result) && isUnanswered(result.payload);
    return result;
  };

  // In every language the last word of the notice is the link, "here".
  const words = translate(AppStrings.SETTINGS_MEMBERS_WILL_ACCESS_THIS_ACCOUNT).split(' ');

  return (
    <SettingsForm
      // What is sent replaces all of the account's members: without the loaded list, everybody would lose access.
      save={list && (() => save(list))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_UPDATED_MEMBERS)}
      isSaving={isSaving}
    >
      <InfoText
        type={infoType.info}
        text={words.slice(0, -1).join(' ')}
        pressableText={words.at(-1)}
        onPress={() => openLink(helpArticles.permissionLevels)}
      />
      {list ? (
        <MemberAccessList list={list} onChange={setList} />
      ) : hasFailed ? (
        <FailedState message={translate(AppStrings.APP_REQUEST_FAILED)} onRetry={load} />
      ) : (
        <LoadingShapes kind="cards" gap={spacing.sm} />
      )}
    </SettingsForm>
  );
}
