import { signOut } from '@/core/actions/signOut';
import { useAppDispatch } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator, NavigationHeaderButtonsView, Text, usePressLock } from '@/kit';

export function LogoutHeaderButton() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { press, isLocked } = usePressLock(() => dispatch(signOut()));
  const label = translate(AppStrings.SETTINGS_LOGOUT);

  return (
    <NavigationHeaderButtonsView label={label} position="right" onPress={press}>
      {isLocked ? (
        <Indicator size={20} />
      ) : (
        <Text variant="button" color="link" numberOfLines={1} adjustsFontSizeToFit>
          {label}
        </Text>
      )}
    </NavigationHeaderButtonsView>
  );
}
