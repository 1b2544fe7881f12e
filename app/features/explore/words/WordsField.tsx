import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Chip, LabelledInput, LiveText, type TextInputProps } from '@/kit';
import type { Words } from './useWords';

interface Props extends Pick<TextInputProps, 'placeholder' | 'keyboardType'> {
  title: TextKey;
  list: Words;
  /** Under the chips. */
  note?: TextKey;
}

/** What is typed becomes a chip when the field is left. */
export function WordsField({ title, list, note, ...field }: Props) {
  const { translate } = useTranslation();
  return (
    <View role="group" aria-label={translate(title)} style={styles.block}>
      <LabelledInput
        {...field}
        title={title}
        autoCapitalize="none"
        value={list.text}
        onChangeText={list.setText}
        onBlured={list.takeIn}
      />
      <View style={styles.chips}>
        {list.words.map((word, index) => (
          <Chip key={index} isFilter text={word} onRemove={() => list.remove(word)} />
        ))}
      </View>
      {note && <LiveText variant="caption">{translate(note)}</LiveText>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.xxs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
});
