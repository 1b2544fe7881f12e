import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import { AppStrings, translate, useTranslation } from '@/i18n';
import { LoadingShapes, NavigationHeaderButton, NavigationHeaderButtonsView, Screen, type RouteProps } from '@/kit';
import type { ConnectParams } from '../../routes';
import { clearSocialAccounts, type OfferBody } from '../actions';
import { offerKindOf } from '../offer';
import { AccountList } from './AccountList';

const holdsErrors = (body: OfferBody) => !Array.isArray(body) && Boolean(body?.errors?.length);

export function AddNewAccountScreen({ navigation, route: { params } }: RouteProps<'AddNewAccountScreen'>) {
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <DoneButton onPress={() => navigation.getParent()?.goBack()} /> });
  }, [navigation]);

  return (
    <Screen>
      {/* A further link reaches the open screen as new parameters. */}
      <Offer key={params.code} link={params} onFailed={() => navigation.popTo('SelectAccountProviderScreen')} />
    </Screen>
  );
}

/** Asks once for the accounts that the link gives access to: its code is good for one request only. */
function Offer({ link, onFailed }: { link: ConnectParams; onFailed: () => void }) {
  const dispatch = useAppDispatch();
  const [question] = useState(() => offerKindOf(link.type)?.ask(link));
  const [isLoading, setIsLoading] = useState(question !== undefined);
  const leave = useEffectEvent(onFailed);

  useEffect(() => {
    let isWanted = true;
    if (question) {
      void dispatch(question).then(result => {
        if (!isWanted) return;
        if (succeeded(result) && !holdsErrors(result.payload.data)) return setIsLoading(false);
        showError(firstError(result, translate(AppStrings.SOCIAL_ACCOUNTS_OFFER_FAILED)));
        leave();
      });
    }
    return () => {
      isWanted = false;
      dispatch(clearSocialAccounts());
    };
  }, [dispatch, question]);

  return isLoading ? <LoadingShapes count={3} /> : <AccountList type={link.type} />;
}

function DoneButton({ onPress }: { onPress: () => void }) {
  const label = useTranslation().translate(AppStrings.PLACEHOLDERS_DONE);
  return (
    <NavigationHeaderButtonsView position="right" label={label} onPress={onPress}>
      <NavigationHeaderButton icon="check" />
    </NavigationHeaderButtonsView>
  );
}
