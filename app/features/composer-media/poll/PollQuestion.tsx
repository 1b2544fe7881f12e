import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/device/platform';
import { spacing } from '@/foundation/theme';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Text, TextInput } from '@/kit';

const LONGEST_QUESTION = 140;

interface Props {
  question: string;
  allowEditing: boolean;
  onChange: (question: string) => void;
}

export function PollQuestion({ question, allowEditing, onChange }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={styles.block}>
      <Text variant="tags">
        <LocalizedText
          textKey={AppStrings.NEW_POST_YOUR_QUESTION_LINKEDIN}
          components={{ required: <Text variant="caption" /> }}
        />
      </Text>
      <TextInput
        label={translate(AppStrings.NEW_POST_QUESTION)}
        placeholder={AppStrings.NEW_POST_WRITE_HERE}
        helperText={translate(AppStrings.NEW_POST_QUESTION_ONLY_FOR_LINKEDIN)}
        value={question}
        charactersLimit={LONGEST_QUESTION}
        showCharacterLimit={false}
        multiline={isIOS}
        editable={allowEditing}
        onChangeText={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.sm } });
