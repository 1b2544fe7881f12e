import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteSavedDevice, getSavedDevices } from '@/core/actions/security';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, wentThrough } from '@/core/request';
import { getDeviceUserAgent } from '@/device/deviceInfo';
import { showSuccess } from '@/foundation/banners';
import type { SavedDevice } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { EmptyPlaceholder, FailedState, Indicator } from '@/kit';
import { LoggedInDevice } from './LoggedInDevice';

/** The devices on which the service asks for no second factor. */
export function SavedDevices() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const deleteDeviceLoading = useAppSelector(state => state.users.deleteDeviceLoading);
  /** Absent while it loads. */
  const [answer, setAnswer] = useState<{ devices: SavedDevice[] } | { error: string }>();

  const load = (isSilent = false) =>
    getDeviceUserAgent()
      .then(userAgent => dispatch(getSavedDevices(userAgent)))
      .then(result => {
        if (succeeded(result)) setAnswer({ devices: result.payload.data });
        else if (!isSilent) setAnswer({ error: firstError(result) });
      });

  const loadAtFirst = useEffectEvent(() => load());
  useEffect(() => void loadAtFirst(), []);

  async function remove({ id }: SavedDevice) {
    const result = await dispatch(deleteSavedDevice(id));
    // The device may be gone all the same.
    if (failed(result)) void load(true);
    if (!wentThrough(result)) return;
    showSuccess(translate(AppStrings.SETTINGS_DEVICE_SUCCESSFULLY_REMOVED));
    setAnswer(undefined);
    await load();
  }

  if (!answer) return <Indicator size={28} style={styles.loading} />;
  if ('error' in answer) return <FailedState compact message={answer.error} onRetry={() => load()} />;
  if (answer.devices.length === 0) {
    return <EmptyPlaceholder compact icon="smartphone" description={AppStrings.SETTINGS_NO_SAVED_DEVICES} />;
  }
  return (
    <View role="list">
      {answer.devices.map(device => (
        <LoggedInDevice
          key={device.id}
          item={device}
          deleteDeviceLoading={deleteDeviceLoading}
          onPress={() => remove(device)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ loading: { margin: spacing.xxl } });
