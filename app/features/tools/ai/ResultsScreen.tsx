import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, Card, EmptyPlaceholder, FormScreen, Text, type RouteProps } from '@/kit';
import { copyText } from '../copyText';
import { handleRating } from '../handleRating';

/** What an AI writer has written: short texts with their button beside them, paragraphs with it below. */
export function ResultsScreen({ route }: Pick<RouteProps<'TitleResultsScreen' | 'ParagraphResultsScreen'>, 'route'>) {
  const areShort = route.name === 'TitleResultsScreen';
  const given = route.params?.text;
  const texts = Array.isArray(given) ? given.filter(text => typeof text === 'string') : [];

  useEffect(() => void handleRating(), []);

  return (
    <FormScreen style={styles.cards}>
      {texts.length === 0 && (
        <EmptyPlaceholder icon="sparkles" description={AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND} />
      )}
      {texts.map((text, index) => (
        <Card key={index} kind="outlined" role="group" style={areShort && styles.row}>
          <Text variant={areShort ? 'h2' : 'body'} style={areShort && sharedStyles.fill}>
            {text}
          </Text>
          <Button
            small
            icon="copy"
            title={AppStrings.PLACEHOLDERS_COPY}
            onPress={() => copyText(text)}
            buttonStyle={!areShort && styles.below}
          />
        </Card>
      ))}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.md },
  below: { alignSelf: 'flex-end' },
});
