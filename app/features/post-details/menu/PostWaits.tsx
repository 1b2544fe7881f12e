import { useIsFocused } from '@react-navigation/native';
import { callOffPostWait } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, PopUp, ProgressPopUp, useIsSlow } from '@/kit';

interface WaitProps {
  isRunning: boolean | undefined;
  title: TextKey;
  mustStay?: boolean;
}

function Wait({ isRunning, title, mustStay }: WaitProps) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isFocused = useIsFocused();
  const callOff = mustStay ? undefined : () => void dispatch(callOffPostWait());
  return (
    <PopUp
      isVisible={useIsSlow(Boolean(isRunning) && isFocused)}
      label={translate(title)}
      onBack={callOff}
      footer={callOff && <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={callOff} />}
    >
      <ProgressPopUp title={title} />
    </PopUp>
  );
}

interface Props {
  /** The screen itself is busy with something that the user must not leave halfway. */
  isBusy?: boolean;
}

/**
 * What a menu row may have to wait for, until the user calls it off. Screens underneath contain this too, but only the
 * focused one shows it.
 */
export function PostWaits({ isBusy }: Props) {
  const isLoading = useAppSelector(state => state.posts.postLoading);
  const isValidating = useAppSelector(state => state.newPost.validateMediaLoading);
  return (
    <>
      <Wait isRunning={isLoading || isBusy} title={AppStrings.APP_LOADING} mustStay={isBusy} />
      <Wait isRunning={isValidating} title={AppStrings.POST_DETAILS_VALIDATING_MEDIA} />
    </>
  );
}
