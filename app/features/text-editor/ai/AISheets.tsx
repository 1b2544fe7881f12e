import { useAppDispatch } from '@/core/hooks';
import { aiMode } from '@/foundation/tables/composer';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, useOverlay } from '@/kit';
import { AIAssist, type AIAssistProps } from './AIAssist';
import { writeWithAI } from './writeWithAI';

interface Subject {
  /** What the AI is to complete or, for a comment, to answer. */
  readText: () => string;
  isComment?: boolean;
}

/** The state of `AISheets`. */
export function useAISheets({ readText, isComment = false }: Subject) {
  const options = useOverlay();
  const writer = useOverlay();
  return {
    options,
    writer,
    readText,
    isComment,
    /** Where there is nothing to complete, the writer opens at once. */
    open: () => (isComment || readText() !== '' ? options : writer).open(),
  };
}

interface Props extends Pick<AIAssistProps, 'providers' | 'defaultMode' | 'onAddToPost'> {
  sheets: ReturnType<typeof useAISheets>;
}

/** The AI's short menu, and the writer that it leads to. The texts of both go to `onAddToPost`. */
export function AISheets({ sheets: { options, writer, readText, isComment }, ...assist }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();

  const onAnswerPress = () => {
    const closing = options.close();
    const mode = isComment ? aiMode.reply : aiMode.complete;
    void dispatch(writeWithAI(readText(), assist.providers, mode)).then(text => text && assist.onAddToPost(text));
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
          isComment={isComment}
          onCommentWithAI={onAnswerPress}
          onGenerateContentPress={onGenerateContentPress}
          onCompleteTextPress={onAnswerPress}
        />
      </ActionSheet>
      <AIAssist {...writer.props} {...assist} />
    </>
  );
}

interface OptionsProps {
  isComment: boolean;
  onCommentWithAI: () => unknown;
  onGenerateContentPress: () => unknown;
  onCompleteTextPress: () => unknown;
}

function AIAssistOptions(props: OptionsProps) {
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
