import { View } from 'react-native';
import { confirm } from '@/foundation/dialogs';
import { Icon } from '@/foundation/icons';
import type { SavedDevice } from '@/foundation/records';
import { radii, sharedStyles, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, Indicator, Text } from '@/kit';

interface Props {
  item: SavedDevice;
  /** The user has confirmed the removal. */
  onPress: () => unknown;
  deleteDeviceLoading: boolean | undefined;
}

export function LoggedInDevice({ item, onPress, deleteDeviceLoading }: Props) {
  const { translate } = useTranslation();
  const { localizeDate } = useTime();
  const styles = useStyles();

  const isMobile = item.browser?.includes('Mobile');
  const name = [isMobile ? translate(AppStrings.SETTINGS_MOBILE) : item.browser, item.os].filter(Boolean).join(' - ');
  const date = localizeDate(item.created_at, dateFormat.dateTimeFormat);
  const whenAndWhere = item.location ? `${date} ${translate(AppStrings.SETTINGS_NEAR).trim()} ${item.location}` : date;
  const removal = translate(AppStrings.SETTINGS_REMOVE_DEVICE);

  async function askToRemove() {
    const button = { text: translate(AppStrings.PLACEHOLDERS_REMOVE), style: 'destructive' } as const;
    if (await confirm(removal, translate(AppStrings.SETTINGS_REMOVE_DEVICE_DESCRIPTION), button)) onPress();
  }

  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.tile}>
        <Icon name={isMobile ? 'smartphone' : 'monitor'} size={22} color="textMuted" />
      </View>
      <View style={sharedStyles.fill}>
        <Text variant="menu">{name}</Text>
        <Text color="textMuted" numberOfLines={2}>
          {whenAndWhere}
        </Text>
      </View>
      {deleteDeviceLoading ? (
        <Indicator size={20} style={styles.busy} />
      ) : (
        <IconButton icon="x" size={20} color="textMuted" label={`${removal}: ${name}`} onPress={askToRemove} />
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  tile: { padding: spacing.md, borderRadius: radii.lg, backgroundColor: colors.surface },
  busy: { width: TAP_TARGET },
}));
