import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { SuggestionPanel } from '@/features/text-editor';
import type { TaggingTab } from '@/foundation/tables/tagging';
import { normalize, spacing } from '@/foundation/theme';
import { TextInput, type TextInputProps } from '@/kit';
import type { Point } from './tagRules';

/** Less than what stands above the field with the flattest photo. */
const ROOM = normalize(200);

interface Props extends Pick<TextInputProps, 'value' | 'onChangeText' | 'onSubmitEditing' | 'onFocused' | 'onBlured'> {
  tab: TaggingTab;
  /** Each new one brings the focus. */
  currentTag: Point | undefined;
  isLoading: boolean;
  /** The rows of the box. Without any, and while nothing loads, there is no box. */
  children?: ReactNode;
}

/** A field whose suggestions lie above it, over the photo, where the keyboard cannot cover them. */
export function SuggestingField({ tab: { texts }, currentTag, isLoading, children, ...field }: Props) {
  const input = useRef<NativeTextInput>(null);

  useEffect(() => {
    if (currentTag) input.current?.focus();
  }, [currentTag]);

  return (
    <>
      <View style={styles.room}>
        {isLoading || children ? (
          <SuggestionPanel loading={isLoading} maxHeight={ROOM - spacing.md}>
            {children}
          </SuggestionPanel>
        ) : null}
      </View>
      <TextInput
        {...field}
        inputRef={input}
        title={texts.inputTitle}
        placeholder={texts.inputPlaceholder}
        autoCapitalize="none"
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Pulled over what comes before, with the form's gap. Not hung on the field: Android scrolls nothing outside its parent.
  room: {
    height: ROOM,
    marginTop: -ROOM - spacing.sm,
    marginBottom: -spacing.sm,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
});
