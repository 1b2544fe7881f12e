import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import {
  getVersion,
  isPublished,
  newPostUpdateDetailsType,
  newPostUpdateGoogleDetails,
} from '@/features/composer-state';
import type { PostKind, Provider } from '@/foundation/records';
import { firstGoogleTitle } from '@/foundation/tables/googleBusiness';
import { kindTraits } from '@/foundation/tables/networkTraits';
import { useTranslation } from '@/i18n';
import { TabBarHeader } from '@/kit/pager';
import { isKindClosed, kindTitles } from './kinds';

export const hasPremiumOnX = ({ newPost }: RootState) =>
  Boolean(newPost.selectedAccounts.find(({ provider }) => provider === 'twitter')?.premium);

interface Props {
  provider: Provider;
  kind: PostKind;
  onRefused: () => void;
}

/** Shows the kind that the store holds. A press changes it there. */
export function KindTabs({ provider, kind, onRefused }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const kinds = kindTraits[provider]?.kinds ?? [];
  const isFixed = useAppSelector(state => provider !== 'instagram' && isPublished(state.newPost));
  const closed = useAppSelector(
    state => kinds.map(offered => isKindClosed(provider, offered, getVersion(state, provider), hasPremiumOnX(state))),
    shallowEqual,
  );
  if (isFixed) return null;

  const routes = kinds.map((key, index) => ({ key, title: translate(kindTitles[key]), isDisabled: closed[index] }));

  const choose = (chosen: PostKind) => {
    dispatch(newPostUpdateDetailsType(chosen, provider));
    if (provider !== 'google') return;
    // Google's `title` is the category of a photo, but the button of an update or an event.
    dispatch(newPostUpdateGoogleDetails('title', firstGoogleTitle(chosen)));
  };

  return (
    <TabBarHeader
      navigationState={{ index: kinds.findIndex(offered => offered === kind), routes }}
      onTabPress={({ route }) => (route.isDisabled ? onRefused() : choose(route.key))}
    />
  );
}
