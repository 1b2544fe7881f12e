import { CommonActions, useNavigation, useNavigationState, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { onBackButton } from '@/device/backButton';
import { navigate } from '@/kit';
import type { RootStackRoutes } from '../types';

const name = 'MustEnableTwoFAScreen';

/**
 * Keeps the forced screen open for as long as the workspace demands two-factor sign-in, and tells whether it stands in
 * the user's way. `isKnown` is false while a profile that may lift the saved demand is still on its way.
 */
export function useForcedTwoFactor(isKnown: boolean) {
  const navigation = useNavigation<NavigationProp<RootStackRoutes>>();
  const mustEnable = useAppSelector(({ auth }) => Boolean(auth.isSignedIn && auth.mustEnable)) && isKnown;
  const isOpen = useNavigationState(state => state.routes.some(route => route.name === name));

  useEffect(() => {
    if (mustEnable && !isOpen) navigate(name, { mustEnable: true });
    if (mustEnable || !isOpen) return;

    const state = navigation.getState();
    const routes = state.routes.filter(
      route => route.name !== name || (route.params as RootStackRoutes[typeof name]).showsBackupCodes,
    );
    if (routes.length < state.routes.length) {
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
  }, [mustEnable, isOpen, navigation]);

  useEffect(() => {
    if (mustEnable) return onBackButton(() => navigation.getState().routes.at(-1)?.name === name);
  }, [mustEnable, navigation]);

  return mustEnable || isOpen;
}
