import { StyleSheet } from 'react-native';
import { links } from '@/foundation/config';
import { spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, LocalizedText } from '@/i18n';
import { openLink, Text } from '@/kit';

export function TermsAndPrivacy() {
  const styles = useStyles();
  const linkTo = (url: string) => <Text variant="tags" onPress={() => openLink(url)} style={styles.link} />;
  return (
    <Text color="textMuted" align="center" style={styles.line}>
      <LocalizedText
        textKey={AppStrings.WELCOME_AGREE_TO_OUR_TERMS_AND_PRIVACY}
        components={{ terms: linkTo(links.terms), privacy: linkTo(links.privacy) }}
      />
    </Text>
  );
}

const useStyles = themedStyles(colors => ({
  line: {
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.xl,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  link: { textDecorationLine: 'underline' },
}));
