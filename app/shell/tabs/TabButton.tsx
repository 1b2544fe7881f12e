import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, themedStyles } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { Touchable } from '@/kit';
import type { TabEntry } from './tabTable';

interface Props {
  tab: TabEntry;
  isFocused: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function TabButton({ tab, isFocused, disabled, onPress }: Props) {
  const styles = useStyles();
  const { translate } = useTranslation();
  return (
    <Touchable
      role="tab"
      aria-label={translate(tab.title)}
      aria-selected={isFocused}
      disabled={disabled}
      onPress={onPress}
      style={styles.tab}
    >
      <View style={[styles.pill, isFocused && styles.focused]}>
        <Icon
          name={tab.icon}
          size={24}
          color={isFocused ? 'link' : 'placeholder'}
          strokeWidth={isFocused ? 2.1 : 1.8}
        />
      </View>
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radii.lg, outlineOffset: -4 },
  pill: {
    width: normalize(58),
    height: normalize(38),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    // On Android, a background that is set later gets square corners, unless the view clips.
    overflow: 'hidden',
  },
  focused: { backgroundColor: colors.primarySoft },
}));
