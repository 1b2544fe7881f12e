import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { addFcmToken, fcmService, setPushNotification } from '@/features/notifications';

/** A tapped message waits in the store until the main tabs route it. */
export function usePushRegistration() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);

  // Signed out there is nobody to tie the token to; the next sign-in sends it.
  const onTokenRefresh = useEffectEvent((token: string) => {
    if (isSignedIn) void dispatch(addFcmToken(token));
  });

  useEffect(() => {
    void fcmService.requestPermission();
    return fcmService.register(
      message => dispatch(setPushNotification(message)),
      token => onTokenRefresh(token),
    );
  }, [dispatch]);
}
