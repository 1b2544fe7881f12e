import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';

type TextOptionItemProps = Caption<'text' | 'description'> & {
  /** Picks the singular or the plural of both lines. */
  localizedCount?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** The text of a row in a menu. The press belongs to the row around it. */
export function TextOptionItem(props: TextOptionItemProps) {
  const { text, description, noTranslation, localizedCount } = props;
  const { translate } = useTranslation();
  const shown = (caption: typeof text) => captionText(translate, caption, noTranslation, { count: localizedCount });

  return (
    <View style={[styles.block, props.style]}>
      <Text variant="tags" style={props.textStyle}>
        {shown(text)}
      </Text>
      {description ? (
        <Text color="textMuted" style={props.descriptionStyle}>
          {shown(description)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, paddingVertical: spacing.sm, gap: spacing.xxs },
});
