import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text, Touchable } from '@/kit';

interface Props {
  codes: readonly string[];
  onCopy: () => unknown;
}

export function BackupCodesBox({ codes, onCopy }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  return (
    <Touchable
      aria-label={`${translate(AppStrings.PLACEHOLDERS_COPY)}: ${codes.join(', ')}`}
      onPress={onCopy}
      style={styles.box}
    >
      {codes.map(code => (
        <Text key={code} variant="menu" align="center" style={styles.code}>
          {code}
        </Text>
      ))}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: spacing.md,
    borderWidth: 1,
    borderRadius: radii.lg,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  code: { width: '50%', padding: spacing.xs, fontVariant: ['tabular-nums'], letterSpacing: 0.5 },
}));
