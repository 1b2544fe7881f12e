import { StyleSheet, View } from 'react-native';
import { confirm } from '@/foundation/dialogs';
import type { SavedDevice } from '@/foundation/records';
import { TAP_TARGET } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Disc, IconButton, Indicator, Row } from '@/kit';

interface Props {
  item: SavedDevice;
  /** The user has confirmed the removal. */
  onPress: () => unknown;
  deleteDeviceLoading: boolean | undefined;
}

export function LoggedInDevice({ item, onPress, deleteDeviceLoading }: Props) {
  const { translate } = useTranslation();
  const { localizeDate } = useTime();

  const isMobile = item.browser?.includes('Mobile');
  const name = [isMobile ? translate(AppStrings.SETTINGS_MOBILE) : item.browser, item.os].filter(Boolean).join(' - ');
  const date = localizeDate(item.created_at, dateFormat.dateTimeFormat);
  const whenAndWhere = item.location ? `${date} ${translate(AppStrings.SETTINGS_NEAR).trim()} ${item.location}` : date;
  const removal = translate(AppStrings.SETTINGS_REMOVE_DEVICE);

  async function askToRemove() {
    const button = { text: translate(AppStrings.PLACEHOLDERS_REMOVE), style: 'destructive' } as const;
    if (await confirm(removal, translate(AppStrings.SETTINGS_REMOVE_DEVICE_DESCRIPTION), button)) onPress();
  }

  const control = deleteDeviceLoading ? (
    <Indicator size={20} style={styles.busy} />
  ) : (
    <IconButton icon="x" size={20} color="textMuted" label={`${removal}: ${name}`} onPress={askToRemove} />
  );

  return (
    <View role="listitem">
      <Row
        noTranslation
        left={<Disc icon={isMobile ? 'smartphone' : 'monitor'} tone="neutral" size={40} />}
        title={name}
        description={whenAndWhere}
        control={control}
      />
    </View>
  );
}

const styles = StyleSheet.create({ busy: { width: TAP_TARGET } });
