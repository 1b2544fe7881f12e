import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, useOverlay } from '@/kit';
import { AIAssist, type AIAssistProps } from './AIAssist';

/** The state of `AISheets`. */
export function useAISheets() {
  const options = useOverlay();
  const writer = useOverlay();
  return {
    options,
    writer,
    /** Where there is nothing to complete or to answer, the writer opens at once. */
    open: (hasChoice: boolean) => (hasChoice ? options : writer).open(),
  };
}

interface Choices {
  onCompleteTextPress?: () => unknown;
  /** Offered in the place of the completion. */
  onCommentWithAI?: () => unknown;
}

interface Props extends Choices, Pick<AIAssistProps, 'providers' | 'defaultMode' | 'onAddToPost'> {
  sheets: ReturnType<typeof useAISheets>;
}

/** The AI's short menu, and the writer that it leads to. */
export function AISheets({ sheets: { options, writer }, onCompleteTextPress, onCommentWithAI, ...assist }: Props) {
  const { translate } = useTranslation();

  const ask = (question?: () => unknown) => () => {
    const closing = options.close();
    question?.();
    return closing;
  };

  const onGenerateContentPress = async () => {
    await options.close();
    writer.open();
  };

  return (
    <>
      <ActionSheet {...options.props} label={translate(AppStrings.NEW_POST_AI_ASSIST)}>
        <AIAssistOptions
          isComment={Boolean(onCommentWithAI)}
          onCommentWithAI={ask(onCommentWithAI)}
          onGenerateContentPress={onGenerateContentPress}
          onCompleteTextPress={ask(onCompleteTextPress)}
        />
      </ActionSheet>
      <AIAssist {...writer.props} {...assist} />
    </>
  );
}

function AIAssistOptions(props: Required<Choices> & { isComment: boolean; onGenerateContentPress: () => unknown }) {
  return (
    <>
      {props.isComment && (
        <ActionItem icon="pencil" title={AppStrings.NEW_POST_COMMENT_WITH_AI} onPress={props.onCommentWithAI} />
      )}
      <ActionItem icon="sparkles" title={AppStrings.NEW_POST_GENERATE_CONTENT} onPress={props.onGenerateContentPress} />
      {!props.isComment && (
        <ActionItem icon="pencil" title={AppStrings.NEW_POST_COMPLETE_TEXT} onPress={props.onCompleteTextPress} />
      )}
    </>
  );
}
