import { LinearGradient } from '@/device/gradient';
import { Icon } from '@/foundation/icons';
import { normalize, radii, themedStyles, useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate, Touchable } from '@/kit';

/** `size` is that of the plus sign; the button is three times as wide. */
export function CreatePostTabBarIcon({ size }: { size: number }) {
  const styles = useStyles();
  const colors = useTheme();
  const { translate } = useTranslation();
  const side = normalize(3 * size);

  return (
    <Touchable
      aria-label={translate(AppStrings.APP_CREATE_POST)}
      onPress={() => navigate('NewPostNavigation')}
      style={styles.button}
    >
      <LinearGradient
        colors={colors.gradientColors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.face, { width: side, height: side }]}
      >
        {/* The glyph fills two thirds of its box. */}
        <Icon name="plus" size={size * 1.5} color="onPrimary" strokeWidth={2.3} />
      </LinearGradient>
    </Touchable>
  );
}

const useStyles = themedStyles((colors, scheme) => ({
  button: {
    borderRadius: radii.round,
    backgroundColor: colors.background,
    boxShadow:
      scheme === 'light'
        ? `0 8px 20px ${colors.shadowColor2}, 0 2px 6px ${colors.cardShadow}`
        : `0 6px 16px ${colors.backdrop}`,
  },
  face: { alignItems: 'center', justifyContent: 'center', borderRadius: radii.round },
}));
