import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostSetCustomizing } from '@/features/composer-state';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Radio, Strip, Text } from '@/kit';
import { CustomizeProvider } from './CustomizeProvider';

/** With several networks: the switch between one text for all and a page for each, and the way to those pages. */
export function CustomizeView() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const networks = useAppSelector(state => state.newPost.selectedProviders);
  const customizing = useAppSelector(state => state.newPost.customizing);
  const current = useAppSelector(state => networks.findIndex(network => network === state.newPost.customizingProvider));
  const [start, setStart] = useState(0);
  if (networks.length < 2) return null;

  return (
    <View style={styles.bar}>
      {/* A swipe turns the page too. The strip then brings the page's logo into sight. */}
      <Strip centre={start + (current + 0.5) * TAP_TARGET} contentContainerStyle={styles.row}>
        <Radio
          isPill
          role="checkbox"
          text={AppStrings.NEW_POST_CUSTOMIZE}
          isChecked={customizing}
          onPress={() => dispatch(newPostSetCustomizing(!customizing))}
        />
        <View role="tablist" onLayout={event => setStart(event.nativeEvent.layout.x)} style={styles.networks}>
          {networks.map(network => (
            <CustomizeProvider key={network} provider={network} />
          ))}
        </View>
      </Strip>
      {customizing && (
        <Text variant="caption" style={styles.hint}>
          {translate(AppStrings.NEW_POST_SWIPE_FOR_NEXT_PROVIDER)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: spacing.xs },
  row: { paddingHorizontal: spacing.xl, paddingVertical: spacing.xs, alignItems: 'center', gap: spacing.sm },
  networks: { flexDirection: 'row' },
  hint: { paddingHorizontal: spacing.xl, paddingTop: spacing.xs },
});
