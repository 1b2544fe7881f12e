import { useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Account, FoundPage } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import {
  AccountOptionItem,
  CancelAndSave,
  ContextMenuList,
  Dropdown,
  InfoText,
  PopUp,
  type ShownAccount,
  type useOverlay,
  useSearch,
} from '@/kit';
import { addCompetitor, searchCompetitors } from '../actions/competitors';

interface Props {
  /** Opened with the user's accounts of one network. */
  popUp: ReturnType<typeof useOverlay<Account[]>>;
  onAdded: () => void;
}

const rowOf = (account: ShownAccount, hasVerified = false) => (
  <AccountOptionItem account={account} showCheckbox={false} hasVerified={hasVerified} />
);

/** Finds a page through one of the user's accounts, and makes it that account's competitor. */
export function AddCompetitorModal({ popUp, onAdded }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [account, setAccount] = useState<Account>();
  const [competitor, setCompetitor] = useState<FoundPage>();
  // The results stay when the search field is emptied or a search fails.
  const [found, setFound] = useState<FoundPage[]>([]);

  const search = useSearch({
    delay: 500,
    async ask(text) {
      const result = account && (await dispatch(searchCompetitors(text, account.id)));
      const isAnswered = wentThrough(result);
      if (isAnswered) setFound(Array.isArray(result.payload.data) ? result.payload.data : []);
      return isAnswered;
    },
  });

  const add = async () => {
    if (!account || !competitor || !wentThrough(await dispatch(addCompetitor(account.id, competitor)))) return;
    showSuccess(translate(AppStrings.ANALYTICS_COMPETITOR_SUCCESSFULLY_ADDED));
    onAdded();
    popUp.hide();
  };

  return (
    <PopUp
      {...popUp.props}
      title="Add Competitor"
      footer={
        <CancelAndSave
          saveTitle={AppStrings.PLACEHOLDERS_CONFIRM}
          canSave={Boolean(account && competitor)}
          onSave={add}
          onCancel={popUp.hide}
        />
      }
    >
      <Dropdown
        noTranslation
        mode="outlined"
        label={translate(AppStrings.MEMBERS_SELECT_ACCOUNT)}
        placeholder={AppStrings.MEMBERS_SELECT_ACCOUNT}
        value={account?.name}
        customTrigger={account && rowOf(account)}
        dropdown={<ContextMenuList items={popUp.value} renderItem={one => rowOf(one)} onSelect={setAccount} />}
      />
      {account && (
        <>
          <InfoText type={infoType.info} text={translate(AppStrings.ANALYTICS_COMPETITOR_LIMITATION)} />
          <Dropdown
            noTranslation
            mode="outlined"
            label={translate(AppStrings.ANALYTICS_CHOOSE_COMPETITOR)}
            placeholder={AppStrings.ANALYTICS_CHOOSE_COMPETITOR}
            value={competitor?.name}
            customTrigger={competitor && rowOf(competitor, true)}
            dropdown={
              <ContextMenuList
                hasSearch
                items={found}
                setCustomSearch={search.setText}
                hasLoading={search.isSearching}
                customEmptySearchText={
                  search.answer === false ? AppStrings.APP_REQUEST_FAILED : AppStrings.NEW_POST_NO_OPTIONS_TO_SELECT
                }
                renderItem={page => rowOf(page, true)}
                onSelect={setCompetitor}
              />
            }
          />
        </>
      )}
    </PopUp>
  );
}
