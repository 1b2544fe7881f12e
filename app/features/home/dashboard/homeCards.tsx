import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isAdminOrOwner, lacksAccounts } from '@/core/selectors';
import { externalLinks } from '@/foundation/config';
import { AppStrings } from '@/i18n';
import { navigate, openLink } from '@/kit';
import { HomeOnboardingCard, type HomeCard } from './HomeOnboardingCard';
import { layout } from './layout';

const cards = {
  addAccount: {
    title: AppStrings.HOME_ADD_SOCIAL_ACCOUNT,
    description: AppStrings.HOME_ADD_SOCIAL_ACCOUNT_DESCRIPTION,
    buttonTitle: AppStrings.HOME_ADD_SOCIAL_ACCOUNT_BUTTON,
    image: ['share2', 'heart', 'atSign'],
    action: () => navigate('AccountsNavigation'),
  },
  compose: {
    title: AppStrings.HOME_NO_UPCOMING_POSTS,
    description: AppStrings.HOME_NO_UPCOMING_POSTS_DESCRIPTION,
    buttonTitle: AppStrings.HOME_NO_UPCOMING_POSTS_BUTTON,
    image: ['calendarDays', 'pencil', 'clock'],
    action: () => navigate('NewPostNavigation'),
  },
  invite: {
    title: AppStrings.HOME_INVITE_MEMBERS,
    description: AppStrings.HOME_INVITE_MEMBERS_DESCRIPTION,
    buttonTitle: AppStrings.HOME_INVITE_MEMBERS_BUTTON,
    image: ['users', 'messageCircle', 'check'],
    action: () => navigate('AddMemberNavigation', { screen: 'AddMemberScreen' }),
  },
  missedUpdates: {
    title: AppStrings.HOME_MISSED_UPDATES,
    buttonTitle: AppStrings.HOME_CHECK_THEM_OUT,
    action: () => openLink(externalLinks.productUpdates),
  },
} satisfies Record<string, HomeCard>;

/** What a young workspace still lacks. A list that could not be loaded lacks nothing. */
export function OnboardingCards() {
  const isUnconnected = useAppSelector(lacksAccounts);
  const lacksPosts = useAppSelector(state => state.posts.scheduledPosts?.posts?.length === 0);
  const lacksMembers = useAppSelector(state => state.members.members?.members?.length === 0 && isAdminOrOwner(state));
  if (!isUnconnected && !lacksPosts && !lacksMembers) return null;

  return (
    <View style={layout.section}>
      {isUnconnected && <HomeOnboardingCard card={cards.addAccount} />}
      {lacksPosts && <HomeOnboardingCard card={cards.compose} />}
      {lacksMembers && <HomeOnboardingCard card={cards.invite} />}
    </View>
  );
}

export function MissedUpdates() {
  return (
    <View style={layout.section}>
      <HomeOnboardingCard card={cards.missedUpdates} />
    </View>
  );
}
