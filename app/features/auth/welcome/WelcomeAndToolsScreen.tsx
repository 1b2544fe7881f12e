import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { h2TextStyle, normalize, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, LanguageSelector, Text, type RouteProps } from '@/kit';
import { Logo } from './Logo';
import { WelcomeBackdrop } from './WelcomeBackdrop';
import { WelcomeIllustration } from './WelcomeIllustration';

export function WelcomeAndToolsScreen({ navigation }: RouteProps<'WelcomeAndToolsScreen'>) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <WelcomeBackdrop />
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View>
          <LanguageSelector flagTrigger />
          <Logo />
        </View>

        <View style={styles.titleBlock}>
          <WelcomeIllustration />
          <Text role="heading" variant="h1" align="center" style={styles.title}>
            {translate(AppStrings.AUTHENTICATION_SOCIAL_MEDIA_SUPERHERO)}
          </Text>
          <Text variant="body" color="textMuted" align="center">
            {translate(AppStrings.AUTHENTICATION_SCHEDULE_COLLABORATE_ANALYZE)}
          </Text>
        </View>

        <View style={styles.buttons}>
          <Button
            buttonType="outlined"
            backgroundColor="primarySoft"
            icon="calendarClock"
            title={AppStrings.AUTHENTICATION_SOCIAL_MEDIA_SCHEDULER}
            textStyle={styles.buttonTitle}
            onPress={() => navigation.navigate('SignInScreen')}
          />
          <Button
            buttonType="outlined"
            icon="sparkles"
            title={AppStrings.AUTHENTICATION_FREE_TOOLS}
            textStyle={styles.buttonTitle}
            onPress={() => navigation.navigate('ToolsNavigation')}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  screen: sharedStyles.safeArea(colors),
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: spacing.xxl,
    paddingHorizontal: spacing.xl,
  },
  titleBlock: { gap: spacing.xs },
  title: { marginTop: spacing.lg, fontSize: normalize(26), lineHeight: normalize(33) },
  buttons: { width: '100%', maxWidth: normalize(400), alignSelf: 'center', gap: spacing.md },
  buttonTitle: h2TextStyle(colors),
}));
