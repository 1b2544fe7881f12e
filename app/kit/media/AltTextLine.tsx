import { StyleSheet } from 'react-native';
import { Icon } from '@/foundation/icons';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';

/** A picture's alternative text. A press copies it. In the viewer it stands on black and has room for more lines. */
export function AltTextLine({ text, isInViewer }: { text: string; isInViewer?: boolean }) {
  const { translate } = useTranslation();
  return (
    <Touchable onPress={() => copyWithBanner(text, AppStrings.NEW_POST_ALT_COPIED)} style={styles.line}>
      {!isInViewer && <Icon name="copy" size={14} color="textMuted" />}
      <Text
        variant={isInViewer ? 'paragraph' : 'caption'}
        color={isInViewer ? 'onScrim' : 'textMuted'}
        align={isInViewer ? 'center' : undefined}
        numberOfLines={isInViewer ? 8 : 2}
        style={sharedStyles.fill}
      >
        {translate(AppStrings.NEW_POST_ALT_TEXT, { text })}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: TAP_TARGET,
    paddingVertical: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
});
