import { StyleSheet } from 'react-native';
import { helpArticles } from '@/foundation/config';
import { normalize, spacing } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, Card, FailedState, openLink, Text, useColumn } from '@/kit';
import { Heading } from '../Heading';

/** Breaks the secret into two lines of similar length. If it were wider, the second would have a single character. */
const LINE_WIDTH = normalize(220);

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
  const { fontScale } = useColumn();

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

      <Card kind="quiet" style={styles.box}>
        {secret ? (
          <>
            <Text
              variant="menu"
              align="center"
              selectable
              style={[styles.secret, { maxWidth: LINE_WIDTH * fontScale }]}
            >
              {secret}
            </Text>
            <Button
              small
              icon="copy"
              title={AppStrings.SETTINGS_COPY_CODE}
              onPress={() => copyWithBanner(secret, AppStrings.SETTINGS_CODE_COPIED_TO_CLIPBOARD)}
            />
          </>
        ) : (
          <FailedState compact message={translate(AppStrings.APP_REQUEST_FAILED)} onRetry={onRetry} />
        )}
      </Card>

      <Button title={AppStrings.PLACEHOLDERS_NEXT} isDisabled={!secret} onPress={onNext} />
    </>
  );
}

const styles = StyleSheet.create({
  demand: { marginBottom: spacing.sm },
  box: { alignItems: 'center' },
  secret: { letterSpacing: 0.3 },
});
