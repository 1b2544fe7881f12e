import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { focusWithin } from '@/device/focusWithin';
import { SuggestionPanel } from '@/features/text-editor';
import { normalize, spacing } from '@/foundation/theme';
import { TextInput, type TextInputProps } from '@/kit';
import type { TaggingTab } from './tagging';
import type { Point } from './tagRules';

/** Less than the height above the field, even with the flattest photo. */
const ROOM = normalize(200);

interface Props extends Pick<TextInputProps, 'value' | 'onChangeText' | 'onSubmitEditing'> {
  tab: TaggingTab;
  /** Each new tag gives the field the focus. */
  currentTag: Point | undefined;
  isLoading: boolean;
  /** Of the field and its box together. */
  onFocusChange?: (hasFocus: boolean) => void;
  /** The rows of the box. Without any, and while nothing loads, there is no box. */
  children?: ReactNode;
}

/** A field whose suggestions lie above it, over the photo, where the keyboard cannot cover them. */
export function SuggestingField({ tab: { texts }, currentTag, isLoading, onFocusChange, children, ...field }: Props) {
  const input = useRef<NativeTextInput>(null);

  useEffect(() => {
    if (currentTag) input.current?.focus();
  }, [currentTag]);

  return (
    <View {...(onFocusChange && focusWithin(onFocusChange))} style={styles.block}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  // Pulled up over what comes before. Not positioned absolutely: Android scrolls nothing that lies outside its parent.
  block: { marginTop: -ROOM - spacing.sm, gap: spacing.sm, pointerEvents: 'box-none' },
  room: { height: ROOM, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
