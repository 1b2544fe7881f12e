import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Text } from '../base/Text';
import type { PressHandler } from '../base/usePressLock';
import { Button } from '../buttons/Button';

interface Props {
  /** From `firstError`. Without one nothing has gone wrong: the call was dropped, and only the button shows. */
  message: string | undefined;
  onRetry: PressHandler;
  /** Without the icon: below a list or in a card. */
  compact?: boolean;
}

/** Stands in for what could not be loaded. */
export function FailedState({ message, onRetry, compact }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.block, !compact && styles.roomy]}>
      {message && !compact ? (
        <View style={styles.disc}>
          <Icon name="circleAlert" size={28} color="errorText" />
        </View>
      ) : null}
      {message ? (
        <Text role="alert" variant={compact ? 'paragraph' : 'body'} color="textMuted" align="center">
          {message}
        </Text>
      ) : null}
      <Button
        buttonType="tertiary"
        icon="refreshCw"
        title={message ? AppStrings.APP_TRY_AGAIN : AppStrings.APP_RELOAD}
        onPress={onRetry}
      />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  block: { alignItems: 'center', padding: spacing.xl, gap: spacing.md },
  roomy: { padding: spacing.xxl, gap: spacing.lg },
  disc: { padding: spacing.lg, borderRadius: radii.round, backgroundColor: colors.errorSoft },
}));
