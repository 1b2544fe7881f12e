import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize, spacing } from '@/foundation/theme';
import { FormScreen, Screen } from '@/kit';
import { SocialsAuth } from './SocialsAuth';
import { TermsAndPrivacy } from './TermsAndPrivacy';

interface Props {
  signIn: boolean;
  heading: ReactNode;
  /** The fields and their button. */
  children: ReactNode;
}

/** What signing in and signing up have in common. */
export function CredentialsScreen({ signIn, heading, children }: Props) {
  return (
    <Screen>
      <FormScreen edges={[]} style={styles.column}>
        <View style={styles.air} />
        {heading}
        {/* A browser's password manager fills and saves what stands in one form. */}
        <View role="form" style={styles.form}>
          {children}
        </View>
        <SocialsAuth signIn={signIn} />
      </FormScreen>
      <TermsAndPrivacy />
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: normalize(460), paddingTop: 0, paddingBottom: spacing.sm },
  // Only where the screen has room to spare.
  air: { flexGrow: 1, maxHeight: normalize(56) },
  form: { gap: spacing.md },
});
