import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { MemberFigures } from '@/foundation/records';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, Avatar, Row, Text } from '@/kit';
import { FigureLine } from './FigureLine';
import { PagerCard } from './PagerCard';

const MOST_PICTURES = 3;

export function Members() {
  const members = useAppSelector(state => state.analytics.membersData);
  if (!members?.length) return null;
  return (
    <PagerCard
      title={AppStrings.ANALYTICS_MEMBERS}
      description={AppStrings.ANALYTICS_MEMBERS_DESCRIPTION}
      noun={AppStrings.ANALYTICS_MEMBERS}
      items={members}
      renderPage={item => <OverviewMember item={item} />}
    />
  );
}

function OverviewMember({ item: { user, posts, engagements, reach, account_ids } }: { item: MemberFigures }) {
  const { translate } = useTranslation();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const ids = account_ids ?? [];

  return (
    <>
      <Row noTranslation left={<Avatar name={user?.name} picture={user?.picture} size={35} />} title={user?.name} />
      <View>
        <FigureLine name={translate(AppStrings.ANALYTICS_POSTS)}>{prettifyNumber(posts)}</FigureLine>
        <FigureLine name={translate(AppStrings.ANALYTICS_ENGAGEMENT)}>{prettifyNumber(engagements)}</FigureLine>
        <FigureLine name={translate(AppStrings.ANALYTICS_REACH)}>{prettifyNumber(reach)}</FigureLine>
        <FigureLine name={translate(AppStrings.MEMBERS_SOCIAL_ACCOUNTS)}>
          {ids.slice(0, MOST_PICTURES).map(id => (
            <Account key={id} account={accounts.find(account => sameId(account.id, id))} size={25} />
          ))}
          {ids.length > MOST_PICTURES && <Text variant="tags" color="link">{`+${ids.length - MOST_PICTURES}`}</Text>}
        </FigureLine>
      </View>
    </>
  );
}
