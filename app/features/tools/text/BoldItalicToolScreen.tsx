import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { humanizeTitle } from '@/foundation/rules/analyticsValues';
import { displayConvertedText } from '@/foundation/text';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, Card, FormScreen, Text, TextInput } from '@/kit';
import { copyText } from '../copyText';

const converters = {
  BOLD: (text: string) => displayConvertedText(text, 'BOLD'),
  ITALIC: (text: string) => displayConvertedText(text, 'ITALIC'),
  BOLD_ITALIC: (text: string) => displayConvertedText(displayConvertedText(text, 'ITALIC'), 'BOLD'),
};

export function BoldItalicToolScreen() {
  const { translate } = useTranslation();
  const [text, setText] = useState('');
  const hint = translate(AppStrings.TOOLS_YOUR_CONVERTED_TEXT_WILL_SHOW_UP_HERE);

  return (
    <FormScreen>
      <TextInput
        multiline
        returnKeyType="default"
        autoCapitalize="none"
        placeholder={AppStrings.TOOLS_ENTER_TEXT_TO_MAKE_BOLD_ITALIC}
        value={text}
        onChangeText={setText}
      />
      {Object.entries(converters).map(([style, convert]) => {
        // Screen readers spell styled letters one by one, so they get the plain name.
        const name = humanizeTitle(style).trim();
        const converted = convert(text);
        return (
          <Card key={style} kind="outlined" label={name}>
            <View style={styles.head}>
              <Text variant="h2" role="heading" aria-level={2} aria-label={name}>
                {convert(name)}
              </Text>
              <Button small icon="copy" title={AppStrings.PLACEHOLDERS_COPY} onPress={() => copyText(converted)} />
            </View>
            <Text variant="body" color={text ? 'text' : 'placeholder'}>
              {converted || convert(hint)}
            </Text>
          </Card>
        );
      })}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.md },
});
