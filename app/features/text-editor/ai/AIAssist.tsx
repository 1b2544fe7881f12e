import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { setAIResultsCurrentIndex } from '@/core/actions/ai';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Icon } from '@/foundation/icons';
import type { AccountType, Provider } from '@/foundation/records';
import { aiMode, type AiMode } from '@/foundation/tables/composer';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, type ActionSheetProps, Button, IconButton, LiveText, Text, TextInput } from '@/kit';
import { writeWithAI } from './writeWithAI';

interface Question {
  /** With one of the two modes that rephrase, the sheet sends `defaultText` to the AI as soon as it opens. */
  defaultMode?: AiMode;
  defaultText?: string;
  providers: readonly (Provider | AccountType)[];
}

export interface AIAssistProps extends Question, Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'> {
  /** The sheet closes by itself. */
  onAddToPost: (text: string) => void;
}

/** The sheet in which the AI writes: a prompt, and all texts generated so far to choose from. */
export function AIAssist({ defaultMode, defaultText, providers, onAddToPost, ...sheet }: AIAssistProps) {
  const { translate } = useTranslation();
  const isWriting = useAppSelector(state => state.ai.generateTextLoading);

  const add = (text: string) => {
    // A second press can still land while the sheet sinks.
    if (!sheet.isVisible) return;
    sheet.onHide();
    onAddToPost(text);
  };

  return (
    <ActionSheet
      {...sheet}
      title={translate(AppStrings.NEW_POST_AI_ASSIST)}
      height="100%"
      swipeDirection={null}
      enableBackPress={!isWriting}
      style={styles.body}
      footer={<Results onAdd={add} />}
    >
      <Writer defaultMode={defaultMode} defaultText={defaultText} providers={providers} />
    </ActionSheet>
  );
}

function Writer({ defaultMode, defaultText = '', providers }: Question) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isWriting = useAppSelector(state => state.ai.generateTextLoading);
  const result = useAppSelector(({ ai }) => ai.aiTexts[ai.aiTextsCurrentIndex]);
  const rephrases = defaultMode === aiMode.rephrase || defaultMode === aiMode.partialRephrase;
  const [prompt, setPrompt] = useState(
    rephrases ? translate(AppStrings.NEW_POST_REPHRASE_TEXT, { text: defaultText }) : '',
  );

  const open = useEffectEvent(() => {
    if (rephrases) void dispatch(writeWithAI(defaultText, providers, defaultMode));
  });
  useEffect(() => open(), []);

  const generate = () => {
    Keyboard.dismiss();
    // The prompt holds the instruction to rephrase by now.
    return dispatch(writeWithAI(prompt, providers, rephrases ? null : defaultMode));
  };

  return (
    <>
      <View style={styles.line}>
        <Icon name="info" size={16} color="textMuted" />
        <Text color="textMuted" style={styles.hint}>
          {translate(AppStrings.NEW_POST_AI_ASSIST_INFO)}
        </Text>
      </View>
      <TextInput
        multiline
        autoCorrect
        returnKeyType="default"
        value={prompt}
        onChangeText={setPrompt}
        placeholder={AppStrings.NEW_POST_AI_ASSIST_PLACEHOLDER}
        editable={!isWriting}
      />
      <Button
        buttonType="tertiary"
        icon="sparkles"
        title={AppStrings.NEW_POST_GENERATE_CONTENT}
        isLoading={isWriting}
        onPress={generate}
      />
      <LiveText variant="body" selectable>
        {result}
      </LiveText>
    </>
  );
}

function Results({ onAdd }: { onAdd: (text: string) => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { aiTexts, aiTextsCurrentIndex: index, generateTextLoading } = useAppSelector(state => state.ai);
  const shown = aiTexts[index];

  return (
    <View style={styles.line}>
      <IconButton
        icon="chevronLeft"
        label={translate(AppStrings.NEW_POST_AI_PREVIOUS_TEXT)}
        disabled={index === 0}
        onPress={() => dispatch(setAIResultsCurrentIndex(index - 1))}
      />
      <IconButton
        icon="chevronRight"
        label={translate(AppStrings.NEW_POST_AI_NEXT_TEXT)}
        disabled={index >= aiTexts.length - 1}
        onPress={() => dispatch(setAIResultsCurrentIndex(index + 1))}
      />
      <Button
        title={AppStrings.NEW_POST_ADD_TO_POST}
        isDisabled={shown === undefined || generateTextLoading}
        onPress={() => onAdd(shown ?? '')}
        buttonStyle={sharedStyles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: spacing.xl, gap: spacing.lg },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  hint: { flex: 1, fontStyle: 'italic' },
});
