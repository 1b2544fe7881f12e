import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, themedStyles } from '@/foundation/theme';

/** The bell, with the dot for unread notifications. */
export function CreateNotificationTabBarIcon({ showIndicator }: { showIndicator: boolean }) {
  const styles = useStyles();
  return (
    <View>
      <Icon name="bell" size={22} color="gray900" />
      {showIndicator && <View style={styles.dot} />}
    </View>
  );
}

const RING = 2;

const useStyles = themedStyles(colors => ({
  // The ring cuts the dot out of the bell's outline.
  dot: {
    position: 'absolute',
    top: -RING,
    right: -1,
    padding: normalize(4),
    borderWidth: RING,
    borderColor: colors.background,
    borderRadius: radii.round,
    backgroundColor: colors.red600,
  },
}));
