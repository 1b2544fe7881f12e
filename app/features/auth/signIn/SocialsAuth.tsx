import { View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate, Text, Touchable } from '@/kit';
import { LinkLine } from '../LinkLine';
import { socialLauncher } from '../socialLauncher';
import { socialLoginType, type SocialLoginType } from './socialLogin';

const names: Record<SocialLoginType, string> = {
  facebook: 'Facebook',
  twitter: 'X',
  linkedin: 'LinkedIn',
  google: 'Google',
  apple: 'Apple',
};

/** The networks' buttons, and the way between signing in and signing up. */
export function SocialsAuth({ signIn }: { signIn: boolean }) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const here = translate(signIn ? AppStrings.WELCOME_SIGN_IN_LOWERCASE : AppStrings.WELCOME_SIGN_UP_LOWERCASE);
  const there = translate(signIn ? AppStrings.WELCOME_SING_UP_CAPITALIZED : AppStrings.WELCOME_SIGN_IN_CAPITALIZED);
  const caption = translate(AppStrings.WELCOME_OR_SIGN_WITH, { sign: here });

  return (
    <View style={styles.block}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text color="textMuted">{caption}</Text>
        <View style={styles.line} />
      </View>

      <View role="group" aria-label={caption} style={styles.providers}>
        {Object.values(socialLoginType).map(provider => (
          <Touchable
            key={provider}
            aria-label={names[provider]}
            onPress={() => socialLauncher.request(provider)}
            style={styles.provider}
          >
            <NetworkMark provider={provider} size={46} />
          </Touchable>
        ))}
      </View>

      <LinkLine
        textKey={AppStrings.WELCOME_SIGN_IN_OR_CONTACT_US}
        options={{ sign: there }}
        links={{
          sign: () => navigate(signIn ? 'SignUpScreen' : 'SignInScreen'),
          contact: () => navigate('CrispChatScreen'),
        }}
      />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  block: { gap: spacing.lg, marginTop: spacing.sm },
  divider: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  line: { flex: 1, height: 1, backgroundColor: colors.border },
  providers: { flexDirection: 'row', justifyContent: 'center', gap: spacing.lg },
  provider: { borderRadius: radii.round },
}));
