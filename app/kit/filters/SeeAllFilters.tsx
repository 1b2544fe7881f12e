import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/foundation/icons';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { CloseMenuContext } from '../menus/Menu';
import { Divider } from '../screen/Divider';

/** The last row of a `FilterStatus`'s menu, which leads to the filter screen. */
export function SeeAllFilters({ onPress }: { onPress: () => void }) {
  const { translate } = useTranslation();
  const closeMenu = use(CloseMenuContext);
  const press = () => {
    closeMenu();
    onPress();
  };

  return (
    <>
      <Divider />
      <Touchable role="menuitem" feedback="highlight" onPress={press} style={styles.row}>
        <Text variant="menu" color="link" style={sharedStyles.fill}>
          {translate(AppStrings.ANALYTICS_SEE_ALL_FILTERS)}
        </Text>
        <Icon name="arrowRight" size={18} color="link" />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: TAP_TARGET + spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.lg,
  },
});
