import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Suggestion } from '@/foundation/text/doc';
import { normalize, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { useColumn } from '@/kit';
import { Field } from './Field';
import { type EditingProps, useEditing } from './useEditing';

const TWO_LINES = normalize(66);

interface Props extends EditingProps {
  /** Translated. Also its name for screen readers. */
  placeholder: string;
  /** Shown above the line while a keyword, never an empty one, follows an "@". */
  renderSuggestions: (keyword: string, onSuggestionPress: (suggestion: Suggestion) => void) => ReactNode;
  /** At the end of the line: the control that sends. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The line for a note or a comment. It knows only mentions, and reports every key at once. */
export function MentionInput(props: Props) {
  const { placeholder, renderSuggestions } = props;
  const { height, fontScale } = useColumn();
  const { doc, trigger, onSuggestionPress, fieldProps } = useEditing(props, 0);

  return (
    <View style={props.style}>
      {trigger?.kind === 'mention' && (
        <View style={props.right !== undefined && styles.suggestions}>
          {renderSuggestions(trigger.keyword, onSuggestionPress)}
        </View>
      )}
      <View style={styles.line}>
        <View style={sharedStyles.fill}>
          <Field
            {...fieldProps}
            painting={{ doc, onlyMentions: true }}
            label={placeholder}
            placeholder={placeholder}
            autoCorrect={false}
            minHeight={TAP_TARGET}
            maxHeight={Math.max(TWO_LINES * fontScale, height / 10)}
          />
        </View>
        {props.right}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the icon of the control below, which has space around it.
  suggestions: { marginRight: spacing.md },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm },
});
