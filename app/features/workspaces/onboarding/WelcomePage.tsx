import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradient } from '@/device/gradient';
import { spacing, useTheme } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { FormScreen, LiveText, Text, useColumn } from '@/kit';
import { Illustration, type Motif } from './Illustration';

const BACKDROP_SHARE = 0.4;
/** On a lower screen the questions need every point to fit without scrolling. */
const ROOMY_HEIGHT = 780;

interface Props {
  motif: Motif;
  title: TextKey;
  text?: TextKey;
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the screens on the way into a workspace. It reaches up under a transparent header. */
export function WelcomePage({ motif, title, text, footer, children }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const insets = useSafeAreaInsets();
  const { width, height } = useColumn();
  const headroom = height - insets.top - insets.bottom > ROOMY_HEIGHT ? 2 * spacing.xxl : spacing.xxl;

  return (
    <FormScreen footer={footer} style={{ paddingTop: insets.top + headroom }}>
      <LinearGradient
        colors={[colors.blue50, colors.background]}
        style={[styles.backdrop, { width, height: height * BACKDROP_SHARE }]}
      />
      <Illustration motif={motif} />
      <View style={styles.words}>
        <LiveText role="heading" variant="h1" align="center">
          {translate(title)}
        </LiveText>
        {text && (
          <Text variant="body" color="textMuted" align="center">
            {translate(text)}
          </Text>
        )}
      </View>
      {children}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, alignSelf: 'center' },
  words: { gap: spacing.sm, marginVertical: spacing.xs },
});
