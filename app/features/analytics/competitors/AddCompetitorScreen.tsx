import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { SocialAccountProvider } from '@/features/accounts';
import { showError } from '@/foundation/banners';
import type { Account } from '@/foundation/records';
import { competitorSocialOptions, type SocialOption } from '@/foundation/tables/socialOptions';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FormScreen, Text, useOverlay, type RouteProps } from '@/kit';
import { AddCompetitorModal } from './AddCompetitorModal';

export function AddCompetitorScreen({ route: { params } }: RouteProps<'AddCompetitorScreen'>) {
  const { translate } = useTranslation();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const popUp = useOverlay<Account[]>();
  // The pop-up starts empty each time.
  const [openings, setOpenings] = useState(0);

  const chooseNetwork = ({ provider }: SocialOption) => {
    const offered = accounts.filter(account => account.provider === provider);
    if (offered.length === 0)
      return showError(translate(AppStrings.ANALYTICS_NO_CONNECTED_ACCOUNT, { option: provider }));
    setOpenings(openings + 1);
    popUp.open(offered);
  };

  return (
    <FormScreen>
      <View style={styles.tiles}>
        {competitorSocialOptions.map(option => (
          <View key={option.provider} style={sharedStyles.fill}>
            <SocialAccountProvider item={option} handlePress={chooseNetwork} />
          </View>
        ))}
      </View>
      <Text color="textMuted" align="center">
        {translate(AppStrings.ANALYTICS_ADD_COMPETITOR_FOOTER)}
      </Text>
      <AddCompetitorModal key={openings} popUp={popUp} onAdded={params.onRefresh} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: spacing.md } });
