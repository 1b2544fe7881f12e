import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { PasteArea } from '@/device/pasteArea';
import type { LocalFile } from '@/device/types';
import { showError } from '@/foundation/banners';
import type { Provider, Version } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { Indicator, Text, useColumn, useKeepInSight } from '@/kit';
import { measureText } from '../model/measure';
import { clearMentions } from '../suggestions/actions';
import { Suggestions } from '../suggestions/Suggestions';
import { Field } from './Field';
import { type EditingProps, useEditing } from './useEditing';

const PAUSE = 100;
const MIN_HEIGHT = normalize(88);

interface EditorProps extends EditingProps {
  /** Chooses the way of counting and the suggestions. */
  provider?: Provider;
  placeholder?: TextKey;
  /** Shows a counter, and colours the text beyond the limit. */
  characterLimit?: number;
  /** The card of the version whose text this is: X and Mastodon count it. */
  link?: Version['link'];
  setCrossedLimit?: (isCrossed: boolean) => void;
  /** They stand under the field, and can grow: the screen may have to scroll. */
  onSuggestionsShown?: () => void;
  loading?: boolean;
  editable?: boolean;
  /** Pictures that were pasted, or sent by the keyboard. */
  _onImageChange?: (files: LocalFile[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** The field for the text of a post, a share or a follow-up comment. It has no side margins of its own. */
export function Editor(props: EditorProps) {
  const { provider, characterLimit, link, setCrossedLimit, loading = false, editable = true, _onImageChange } = props;
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { height } = useColumn();
  const keepInSight = useKeepInSight();
  const aiTexts = useAppSelector(state => state.ai.aiTexts);
  const { doc, trigger, onSuggestionPress, fieldProps } = useEditing(props, PAUSE);

  const length = characterLimit ? measureText(doc, provider, link) : undefined;
  const excess = length && characterLimit ? length.measure - characterLimit : undefined;
  const isCrossed = excess === undefined ? undefined : excess > 0;
  const takesInput = editable && !loading;

  useEffect(() => {
    if (isCrossed !== undefined) setCrossedLimit?.(isCrossed);
  }, [isCrossed, setCrossedLimit]);

  useEffect(() => {
    dispatch(clearMentions());
  }, [dispatch, provider]);

  return (
    <View onLayout={keepInSight} style={props.style}>
      <PasteArea
        onPasteImages={files => takesInput && _onImageChange?.(files)}
        onFailure={() => showError(translate(AppStrings.APP_REQUEST_FAILED))}
        style={loading && styles.locked}
      >
        <Field
          {...fieldProps}
          painting={{ doc, aiTexts, excess }}
          label={translate(AppStrings.APP_EDITOR_TEXT)}
          placeholder={translate(props.placeholder ?? AppStrings.NEW_POST_WRITE_SOMETHING_OR_USE_SHORTCODES)}
          editable={takesInput}
          minHeight={MIN_HEIGHT}
          maxHeight={Math.max(MIN_HEIGHT, height / 5)}
        />
      </PasteArea>
      {loading && <Indicator size={20} style={styles.spinner} />}
      {trigger && takesInput && (
        <View onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && props.onSuggestionsShown?.()}>
          <Suggestions trigger={trigger} provider={provider} onSuggestionPress={onSuggestionPress} />
        </View>
      )}
      {length && (
        <Text
          variant="tags"
          align="right"
          color={isCrossed ? 'errorText' : 'placeholder'}
          aria-label={translate(AppStrings.APP_EDITOR_COUNT, { number: length.count, limit: characterLimit })}
          style={styles.counter}
        >
          {length.count}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  locked: { pointerEvents: 'none', opacity: 0.5 },
  spinner: { position: 'absolute', top: spacing.md, right: 0 },
  counter: { paddingVertical: spacing.xs, fontVariant: ['tabular-nums'] },
});
