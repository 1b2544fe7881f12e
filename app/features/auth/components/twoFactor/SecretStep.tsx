import { View } from 'react-native';
import { helpArticles } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, FailedState, openLink, Text, Touchable } from '@/kit';
import { Heading } from '../Heading';

interface Props {
  /** Empty when it could not be loaded. */
  secret: string;
  isDemanded: boolean;
  onRetry: () => unknown;
  onNext: () => void;
}

/** Hands out the secret that the authenticator app makes its codes from. */
export function SecretStep({ secret, isDemanded, onRetry, onNext }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();

  return (
    <>
      <Heading icon="keyRound">
        {isDemanded && (
          <Text variant="h2" align="center" style={styles.demand}>
            {translate(AppStrings.SETTINGS_OWNER_ASKED_TO_ENABLE_2FA)}
          </Text>
        )}
        <Text variant="body" color="textMuted" align="center">
          <LocalizedText
            textKey={AppStrings.AUTHENTICATION_TO_ENABLE_2FA_COPY_CODE}
            components={{
              blued: <Text variant="menu" color="link" onPress={() => openLink(helpArticles.twoFactor)} />,
            }}
          />
        </Text>
      </Heading>

      {secret ? (
        <View style={styles.box}>
          <Text variant="menu" align="center" selectable style={styles.secret}>
            {secret}
          </Text>
          <Touchable
            feedback="highlight"
            onPress={() => copyWithBanner(secret, AppStrings.SETTINGS_CODE_COPIED_TO_CLIPBOARD)}
            style={styles.copy}
          >
            <Icon name="copy" color="link" />
            <Text variant="tags" color="link" align="center">
              {translate(AppStrings.SETTINGS_COPY_CODE)}
            </Text>
          </Touchable>
        </View>
      ) : (
        <FailedState compact message={translate(AppStrings.APP_REQUEST_FAILED)} onRetry={onRetry} />
      )}

      <Button title={AppStrings.PLACEHOLDERS_NEXT} isDisabled={!secret} onPress={onNext} />
    </>
  );
}

const useStyles = themedStyles(colors => ({
  demand: { marginBottom: spacing.sm },
  box: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radii.lg,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  secret: { flex: 1, minWidth: 0, alignSelf: 'center', padding: spacing.md, letterSpacing: 0.3 },
  copy: {
    maxWidth: normalize(112),
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.md,
    borderLeftWidth: 1,
    borderColor: colors.border,
  },
}));
