import { View } from 'react-native';
import { updateThemeMode } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { appearanceModes } from '@/foundation/tables/appearance';
import { bodyTextStyle, normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FormScreen, Radio, SectionHead } from '@/kit';

export function AppearanceScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const styles = useStyles();
  const themeMode = useAppSelector(state => state.users.themeMode);
  const title = translate(AppStrings.SETTINGS_SELECT_AN_APPEARANCE);

  return (
    <FormScreen>
      <SectionHead small title={AppStrings.SETTINGS_SELECT_AN_APPEARANCE} />
      <View role="radiogroup" aria-label={title} style={styles.modes}>
        {appearanceModes.map(({ mode, label }) => (
          <Radio
            key={mode}
            isPill
            text={label}
            isChecked={mode === themeMode}
            onPress={() => dispatch(updateThemeMode(mode))}
            containerStyle={styles.mode}
            textStyle={styles.label}
          />
        ))}
      </View>
    </FormScreen>
  );
}

const useStyles = themedStyles(colors => ({
  modes: { gap: spacing.md },
  mode: { minHeight: normalize(56), paddingLeft: spacing.lg, gap: spacing.md, borderRadius: radii.lg },
  label: bodyTextStyle(colors),
}));
