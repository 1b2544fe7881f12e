import { StyleSheet, View } from 'react-native';
import { normalize, spacing } from '@/foundation/theme';
import { LiveText } from '../base/LiveText';
import { Text } from '../base/Text';

interface Props {
  errorId: string;
  error?: string;
  counter?: string;
  helperText?: string;
}

/** The line under a text field. */
export function FieldNotes({ errorId, error, counter, helperText }: Props) {
  return (
    <View style={styles.row}>
      {error ? (
        <LiveText id={errorId} color="errorText" style={[styles.note, styles.error]}>
          {error}
        </LiveText>
      ) : null}
      {[counter, helperText].map((note, index) =>
        note ? (
          <Text key={index} color="textMuted" align="right" style={styles.note}>
            {note}
          </Text>
        ) : null,
      )}
    </View>
  );
}

const LINE = normalize(16);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.sm,
    minHeight: LINE,
    marginTop: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  note: { flexShrink: 1, fontSize: normalize(12), lineHeight: LINE },
  error: { flexGrow: 1 },
});
