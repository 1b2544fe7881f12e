import { View } from 'react-native';
import { CodeInput } from '@/device/codeInput';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '@/kit';

const CODE_LENGTH = 6;

export const isWholeCode = (code: string) => code.length === CODE_LENGTH;

interface Props {
  code: string;
  onChange: (code: string) => void;
  /** The return key, whatever the code's length. */
  onSubmit: () => void;
  autoFocus?: boolean;
}

/** For the code of an authenticator app. */
export function CodeBoxes({ code, ...passedOn }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  return (
    <CodeInput
      {...passedOn}
      length={CODE_LENGTH}
      value={code}
      label={translate(AppStrings.AUTHENTICATION_VERIFICATION_CODE)}
      style={styles.row}
      renderCell={(digit, isActive) => (
        <View style={[styles.box, isActive && styles.active]}>
          <Text variant="h1">{digit}</Text>
        </View>
      )}
    />
  );
}

const useStyles = themedStyles(colors => ({
  row: { width: '100%', maxWidth: normalize(400), alignSelf: 'center', gap: spacing.sm },
  box: {
    height: normalize(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radii.md,
    borderColor: colors.borderStrong,
  },
  active: { borderWidth: 2, borderColor: colors.primary, backgroundColor: colors.primarySoft },
}));
