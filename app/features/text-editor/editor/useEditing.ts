import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ColoredFieldHandle } from '@/device/types';
import type { Suggestion } from '@/foundation/text/doc';
import { Editing, type EditingListeners } from './Editing';

export interface EditorHandle {
  /** Hands a waiting text to `onTextChange` at once, and gives the present value: a Save takes that one. */
  flush(): string;
  /** Shows a value without reporting it, and drops a waiting text. Usually a new `value` is all it takes. */
  setText(value: string): void;
  focus(): void;
  blur(): void;
}

export interface EditingProps extends EditingListeners {
  /** With its markup. */
  value?: string | null;
  onFocus?: () => void;
  onBlur?: () => void;
  ref?: Ref<EditorHandle>;
}

/** `pause`: the milliseconds without a key after which `onTextChange` hears of the text. */
export function useEditing(
  { value, onTextChange, onSelectedTextChange, onFocus, onBlur, ref }: EditingProps,
  pause: number,
) {
  const [editing] = useState(() => new Editing(value ?? '', pause));
  const { doc, trigger, written } = useSyncExternalStore(editing.shown.subscribe, editing.shown.get);
  const field = useRef<ColoredFieldHandle>(null);

  useLayoutEffect(
    () => editing.listen({ onTextChange, onSelectedTextChange }),
    [editing, onTextChange, onSelectedTextChange],
  );
  useLayoutEffect(() => editing.receive(value ?? ''), [editing, value]);
  useLayoutEffect(
    () => () => {
      // What still waits has no owner any more: handed over, it could land in the next post.
      editing.drop();
      editing.setFocus(false);
    },
    [editing],
  );
  useImperativeHandle(ref, () => ({
    flush: editing.flush,
    setText: editing.setText,
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));

  const onSuggestionPress = (suggestion: Suggestion) => {
    field.current?.focus();
    editing.choose(suggestion);
  };

  const fieldProps = {
    ref: field,
    written,
    onChange: editing.type,
    onSelect: editing.select,
    onFocus: () => {
      editing.setFocus(true);
      onFocus?.();
    },
    onBlur: () => {
      editing.setFocus(false);
      onBlur?.();
    },
  };

  return { doc, trigger, onSuggestionPress, fieldProps };
}
