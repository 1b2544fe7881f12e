import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { addFcmToken, fcmService, sendPushToken, setPushNotification } from '@/features/notifications';

/** Ties the device to whoever signs in, by whichever road. A tapped message waits in the store until the main tabs route it. */
export function usePushRegistration() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);

  // A session restored at launch has sent its token when it began.
  const wasSignedIn = useRef(isSignedIn);
  useEffect(() => {
    if (isSignedIn && !wasSignedIn.current) void dispatch(sendPushToken());
    wasSignedIn.current = isSignedIn;
  }, [dispatch, isSignedIn]);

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
