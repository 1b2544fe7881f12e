import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateDetail } from '@/features/composer-state';
import { clearMentions, getMentions } from '@/features/text-editor';
import type { Mention } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, AccountOptionItem, CancelAndSave, Card, Strip, SwitchRow, Text } from '@/kit';
import { SearchChoice } from './SearchChoice';

const renderPage = (page: Mention) => <AccountOptionItem account={page} showCheckbox={false} hasVerified />;

/** The content of the pop-up in which a Facebook post names its business partner. */
export function BrandedContent({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const accounts = useAppSelector(state => state.newPost.selectedAccounts);
  const stored = useAppSelector(state => getVersion(state, 'facebook').details?.sponsor);
  const [sponsor, setSponsor] = useState(stored ?? undefined);
  const withoutAccess = accounts.filter(account => account.provider === 'facebook' && !account.sponsored_content);

  useEffect(() => () => void dispatch(clearMentions()), [dispatch]);

  const save = () => {
    dispatch(newPostUpdateDetail('sponsor', sponsor));
    onClose();
  };

  return (
    <>
      <Text color="textMuted">{translate(AppStrings.NEW_POST_TAG_BUSINESS_PARTNER)}</Text>
      <SearchChoice<Mention>
        label={AppStrings.NEW_POST_TAG_BUSINESS_PARTNER}
        placeholder={AppStrings.NEW_POST_SEARCH_BY_FACEBOOK_PAGE}
        ask={term => dispatch(getMentions(term, 'facebook'))}
        chosen={sponsor}
        face={sponsor && renderPage(sponsor)}
        renderItem={renderPage}
        onChoose={page => setSponsor(page && { ...page, boost: true })}
      />
      {sponsor && (
        <SwitchRow
          text={AppStrings.NEW_POST_ALLOW_BUSINESS_TO_BOOST}
          value={sponsor.boost}
          onValueChange={boost => setSponsor({ ...sponsor, boost })}
        />
      )}
      {withoutAccess.length > 0 && (
        <Card kind="quiet">
          <Text color="textMuted">{translate(AppStrings.NEW_POST_NO_ACCESS_TO_FB_BRANDED_CONTENT)}</Text>
          <Strip contentContainerStyle={styles.accounts}>
            {withoutAccess.map(account => (
              <Account key={account.id} account={account} isDisabled />
            ))}
          </Strip>
        </Card>
      )}
      <CancelAndSave onCancel={onClose} onSave={save} />
    </>
  );
}

const styles = StyleSheet.create({ accounts: { padding: spacing.xs, gap: spacing.md } });
