import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { changeUserPassword, resetPassword } from '@/core/actions/profile';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, isUncertain, wentThrough } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FormScreen, Text, Touchable, type RouteProps } from '@/kit';
import { RevealablePassword } from './RevealablePassword';

/** For two sentences that the user must not miss. */
const READING_TIME = 10_000;

export function ChangePasswordScreen({ navigation }: RouteProps<'ChangePasswordScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [current, setCurrent] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  /** A try got no answer. If it has gone through, the service refuses what the user takes for the current password. */
  const mayHaveChanged = useRef(false);

  async function sendResetMail() {
    const result = await dispatch(resetPassword());
    const isSent = wentThrough(result, AppStrings.SETTINGS_ERROR_OCCURED_WHILE_RESETTING_PASSWORD);
    if (isSent && result.payload.data?.message) showSuccess(result.payload.data.message);
  }

  async function save() {
    if (repeated !== password) return showError(translate(AppStrings.SETTINGS_PASSWORD_CHANGED_ERROR));
    const result = await dispatch(changeUserPassword(current, password, repeated));
    if (isUncertain(result)) mayHaveChanged.current = true;
    if (failed(result) && mayHaveChanged.current) {
      return showError(firstError(result), translate(AppStrings.SETTINGS_NEW_PASSWORD_MAY_HOLD), READING_TIME);
    }
    if (!wentThrough(result)) return;
    showSuccess(translate(AppStrings.SETTINGS_PASSWORD_CHANGED_SUCCESSFULLY));
    if (navigation.isFocused()) navigation.goBack();
  }

  const isFilled = current !== '' && password !== '' && repeated !== '';
  return (
    <FormScreen footer={<Button title={AppStrings.PLACEHOLDERS_SAVE} isDisabled={!isFilled} onPress={save} />}>
      <View>
        <RevealablePassword
          title={AppStrings.SETTINGS_CURRENT_PASSWORD}
          autoComplete="current-password"
          value={current}
          onChangeText={setCurrent}
        />
        <Touchable onPress={sendResetMail} style={styles.forgot}>
          <Text variant="tags" color="link">
            {translate(AppStrings.SETTINGS_FORGOT_YOUR_PASSWORD)}
          </Text>
        </Touchable>
      </View>
      <RevealablePassword
        title={AppStrings.SETTINGS_NEW_PASSWORD}
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
      />
      <RevealablePassword
        title={AppStrings.SETTINGS_REPEAT_NEW_PASSWORD}
        autoComplete="new-password"
        value={repeated}
        onChangeText={setRepeated}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: TAP_TARGET },
});
