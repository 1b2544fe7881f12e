// Not the package's index: that also loads its markdown parser, with peers that we don't install.
import MarkdownTextInput, { type MarkdownStyle } from '@expensify/react-native-live-markdown/src/MarkdownTextInput';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { PixelRatio, type TextInputChangeEvent } from 'react-native';
import { createSynchronizable, type Synchronizable } from 'react-native-worklets';
import type { ColoredFieldProps, FieldLook, TextRange, WrittenText } from './types';

/** After so many milliseconds without a keystroke, colours that the parser could only estimate are corrected. */
const SETTLED = 400;

/** The library knows only markdown's names for colours, so we borrow them. */
const borrowed = {
  ai: 'code',
  mention: 'mention-user',
  shortcode: 'mention-here',
  excess: 'mention-report',
  link: 'syntax',
  hashtag: 'syntax',
} as const;

function markdownStyleOf({ inks, font, maxFontScale }: FieldLook): MarkdownStyle {
  const flat = { backgroundColor: 'transparent', borderRadius: 0 };
  const fontSize = font.fontSize * Math.min(PixelRatio.getFontScale(), maxFontScale);
  return {
    code: { ...flat, ...inks.ai, fontFamily: font.fontFamily, fontSize, borderWidth: 0 },
    mentionUser: { ...flat, ...inks.mention },
    mentionHere: { ...flat, ...inks.shortcode },
    mentionReport: { ...flat, ...inks.excess },
    syntax: { color: inks.hashtag.color },
  };
}

type Paint<Painting> = ColoredFieldProps<Painting>['paint'];

/** A new parser makes the library set the text anew, so this one stays and reads `painting` from shared memory. */
function parserOf<Painting>(paint: Paint<Painting>, shared: Synchronizable<Painting>) {
  return (text: string) => {
    'worklet';
    return paint(text, shared.getBlocking()).map(run => ({
      type: borrowed[run.ink],
      start: run.start,
      length: run.end - run.start,
    }));
  };
}

export function ColoredField<Painting>({ ref, ...props }: ColoredFieldProps<Painting>) {
  const { written, paint, painting, look, minHeight, maxHeight, autoCorrect } = props;
  const input = useRef<MarkdownTextInput>(null);
  const [shared] = useState(() => createSynchronizable(painting));
  const [parser, setParser] = useState(() => parserOf(paint, shared));
  // On Android, a `value` that stays replaces the whole text after every keystroke. It is set for one commit only.
  const [writing, setWriting] = useState<WrittenText>();
  const [lastWritten, setLastWritten] = useState(written);
  /** The text in the field, and the painting that the parser had when it met that text. */
  const parsed = useRef({ text: written.text, painting });

  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), blur: () => input.current?.blur() }));

  useLayoutEffect(() => {
    shared.setBlocking(painting);
    if (written === lastWritten) return;
    // oxlint-disable-next-line react/set-state-in-effect -- the parser has to find the painting when the text arrives
    setLastWritten(written);
    if (written.text === parsed.current.text) return;
    parsed.current = { text: written.text, painting };
    setWriting(written);
  }, [shared, painting, written, lastWritten]);

  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the commit has sent it to the native field
    if (writing) setWriting(undefined);
  }, [writing]);

  // The library parses a text once. If the painting has changed the colours since, the library must parse it again.
  useEffect(() => {
    const timer = setTimeout(() => {
      const { text, painting: known } = parsed.current;
      if (known === painting || JSON.stringify(paint(text, known)) === JSON.stringify(paint(text, painting))) return;
      parsed.current = { text, painting };
      setParser(() => parserOf(paint, shared));
    }, SETTLED);
    return () => clearTimeout(timer);
  }, [paint, painting, shared]);

  const handleChange = ({ nativeEvent }: TextInputChangeEvent) => {
    // Both platforms send it; only the types lack it.
    const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: TextRange };
    parsed.current = { text, painting };
    props.onChange(text, selection?.end, false);
  };

  return (
    <MarkdownTextInput
      ref={input}
      multiline
      parser={parser}
      markdownStyle={markdownStyleOf(look)}
      defaultValue={lastWritten.text}
      value={writing?.text}
      selection={writing?.selection}
      onChange={handleChange}
      onSelectionChange={({ nativeEvent: { selection } }) => props.onSelect(selection)}
      onFocus={props.onFocus}
      onBlur={props.onBlur}
      aria-label={props.label}
      placeholder={props.placeholder}
      placeholderTextColor={look.placeholderColor}
      editable={props.editable}
      autoComplete="off"
      autoCorrect={autoCorrect}
      spellCheck={autoCorrect}
      maxFontSizeMultiplier={look.maxFontScale}
      style={[
        look.font,
        // iOS gives a multi-line field a top padding that only `paddingTop` replaces.
        { paddingTop: look.paddingVertical, paddingBottom: look.paddingVertical, paddingHorizontal: 0 },
        { minHeight, maxHeight, textAlignVertical: 'top' },
      ]}
    />
  );
}
