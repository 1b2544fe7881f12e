import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { leave, signOut } from '@/core/actions/signOut';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { normalize } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, Indicator, PopUp, SettingsOption, Text, useOverlay, usePressLock } from '@/kit';
import { AddReferrerModal } from './AddReferrerModal';
import { DeleteAccountQuestionnaire } from './DeleteAccountQuestionnaire';
import { GroupDivider } from '../GroupDivider';

export function UserAccountActions() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const has2fa = useAppSelector(state => state.users.userProfile?.has_2fa);
  const referredBy = useAppSelector(state => state.users.userProfile?.referred_by);
  const isRemovingToken = useAppSelector(state => state.notifications.removeFcmTokenLoading);
  const referrerPopUp = useOverlay();
  const deletionPopUp = useOverlay();
  // The lock also covers the wait for the push token, before any request runs.
  const leaving = usePressLock(() => dispatch(signOut()));

  // The push token has gone with the account.
  function onDeleted() {
    deletionPopUp.hide();
    dispatch(leave());
  }

  const referrer = referredBy ? (
    <Text color="textMuted" numberOfLines={1} style={styles.referrer}>
      {referredBy}
    </Text>
  ) : (
    <Button
      small
      title={AppStrings.SETTINGS_ADD_REFERRER}
      onPress={() => referrerPopUp.open()}
      buttonStyle={styles.referrer}
    />
  );

  return (
    <View>
      <SettingsOption
        icon="mail"
        text={AppStrings.SETTINGS_EMAIL}
        onPress={() => navigation.navigate('ChangeEmailScreen')}
      />
      <SettingsOption
        icon="keyRound"
        text={AppStrings.SETTINGS_PASSWORD}
        onPress={() => navigation.navigate('ChangePasswordScreen')}
      />
      <SettingsOption
        icon="shieldCheck"
        text={AppStrings.SETTINGS_2FA}
        has_otp={has2fa}
        showChevron={has2fa !== false}
        onPress={() => navigation.navigate(has2fa ? 'TwoFactorAuthScreen' : 'EnableTwoFAScreen')}
      />
      <SettingsOption
        icon="moon"
        text={AppStrings.SETTINGS_APPEARANCE}
        onPress={() => navigation.navigate('AppearanceScreen')}
      />
      <GroupDivider />

      <SettingsOption
        icon="globe"
        text={AppStrings.SETTINGS_LANGUAGE}
        onPress={() => navigation.navigate('LanguageScreen')}
      />
      <SettingsOption
        icon="clock"
        text={AppStrings.SETTINGS_TIME}
        onPress={() => navigation.navigate('ChangeTimezoneScreen')}
      />
      <GroupDivider />

      <SettingsOption icon="userPlus" text={AppStrings.SETTINGS_REFERRED_BY} disabled customRightIcon={referrer} />
      <GroupDivider />

      {leaving.isLocked || isRemovingToken ? (
        <Indicator size={20} style={styles.inPlaceOfTwoRows} />
      ) : (
        <>
          <SettingsOption
            icon="trash"
            text={AppStrings.SETTINGS_DELETE_ACCOUNT}
            showChevron={false}
            onPress={() => deletionPopUp.open()}
          />
          <SettingsOption icon="logOut" text={AppStrings.SETTINGS_LOGOUT} showChevron={false} onPress={leaving.press} />
        </>
      )}

      <PopUp {...referrerPopUp.props} title={translate(AppStrings.SETTINGS_ADD_REFERRER)}>
        <AddReferrerModal onClose={referrerPopUp.hide} />
      </PopUp>
      <PopUp {...deletionPopUp.props} title={translate(AppStrings.SETTINGS_ACCOUNT_DELETION)}>
        <DeleteAccountQuestionnaire onCancel={deletionPopUp.hide} onContinue={onDeleted} />
      </PopUp>
    </View>
  );
}

const styles = StyleSheet.create({
  referrer: { maxWidth: '50%' },
  inPlaceOfTwoRows: { height: 2 * normalize(50) },
});
