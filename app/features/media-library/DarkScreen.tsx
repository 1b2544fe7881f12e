import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sharedStyles, spacing, TAP_TARGET, useTheme, type PaletteKey } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { IconButton, Text } from '@/kit';

interface Props {
  title: TextKey;
  ground: PaletteKey;
  onClose: () => void;
  children: ReactNode;
}

/** The root of the viewer and the editor: dark in both schemes, with a title row in place of a header. */
export function DarkScreen({ title, ground, onClose, children }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[sharedStyles.fill, { paddingTop: top, paddingBottom: bottom, backgroundColor: colors[ground] }]}>
      {useIsFocused() && <StatusBar barStyle="light-content" />}
      <View style={styles.head}>
        <IconButton icon="x" color="onScrim" label={translate(AppStrings.APP_CLOSE)} onPress={onClose} />
        <Text variant="title" role="heading" color="onScrim" align="center" numberOfLines={1} style={styles.title}>
          {translate(title)}
        </Text>
      </View>
      <View style={sharedStyles.fill}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: spacing.sm },
  title: { flex: 1, marginRight: TAP_TARGET },
});
