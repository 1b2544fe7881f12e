// A textarea with transparent letters, under a mirror that draws them in their colours.
import { type CSSProperties, useEffect, useId, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Mirror } from './browserMirror';
import { changeBetween } from './textChange';
import type { ColoredFieldProps, FieldLook, WrittenText } from './types';

/** Set while we write, which the browser reports like typing. */
let isWriting = false;

function write(area: HTMLTextAreaElement, { text, selection }: WrittenText) {
  if (lent.has(area)) area.focus();
  if (area.value !== text && document.activeElement === area && !area.readOnly) {
    // `execCommand` makes this one step for undo. Setting `value` would empty the undo history.
    const { start, oldEnd, newEnd } = changeBetween(area.value, text);
    area.setSelectionRange(start, oldEnd);
    isWriting = true;
    document.execCommand(newEnd > start ? 'insertText' : 'delete', false, text.slice(start, newEnd));
    isWriting = false;
  }
  if (area.value !== text) area.value = text;
  area.setSelectionRange(selection.start, selection.end);
}

/** The toolbar for a selection is elsewhere on the page: Tab moves the focus there, and Escape back. */
const findTools = () => document.querySelector<HTMLElement>('[data-keeps-focus][role="toolbar"]:not([inert] *)');

/** Fields whose toolbar has the focus. They still count as focused, to keep the selection. */
const lent = new WeakSet<HTMLTextAreaElement>();

function lendFocus(area: HTMLTextAreaElement, tools: HTMLElement, onLost?: () => void) {
  const goBack = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    area.focus();
  };
  const leave = ({ relatedTarget }: FocusEvent) => {
    if (tools.contains(relatedTarget as Node | null)) return;
    lent.delete(area);
    tools.removeEventListener('keydown', goBack);
    tools.removeEventListener('focusout', leave);
    if (relatedTarget !== area) onLost?.();
  };
  lent.add(area);
  tools.addEventListener('keydown', goBack);
  tools.addEventListener('focusout', leave);
}

const rulesOf = (name: string, { inks, placeholderColor }: FieldLook) =>
  [
    `.${name}::placeholder { color: ${placeholderColor}; opacity: 1 }`,
    `.${name}.line::placeholder { white-space: nowrap }`,
    // A textarea draws no ellipsis, so a placeholder that is too long fades out.
    `.${name}.line:placeholder-shown { mask-image: linear-gradient(to left, transparent, black 1.5em) }`,
    `.${name}::selection { color: transparent; background-color: color-mix(in srgb, ${inks.link.color} 30%, transparent) }`,
    `.${name}-mirror div { unicode-bidi: inherit }`,
    ...Object.entries(inks).map(
      ([ink, { color, backgroundColor = 'transparent' }]) =>
        `.${name}-mirror div::highlight(${name}-${ink}) { color: ${color}; background-color: ${backgroundColor} }`,
    ),
  ].join('\n');

/** The textarea and the mirror must break their lines alike. */
const lettersOf = ({ font, paddingVertical }: FieldLook): CSSProperties => ({
  fontFamily: font.fontFamily,
  fontWeight: font.fontWeight,
  fontSize: font.fontSize,
  lineHeight: `${font.lineHeight}px`,
  padding: `${paddingVertical}px 0`,
  margin: 0,
  border: 0,
  boxSizing: 'border-box',
  whiteSpace: 'pre-wrap',
  overflowWrap: 'break-word',
  unicodeBidi: 'plaintext',
});

export function ColoredField<Painting>({ ref, ...props }: ColoredFieldProps<Painting>) {
  const { written, paint, painting, look, onChange, onSelect, minHeight, maxHeight, editable = true } = props;
  const name = `field${useId().replace(/\W/g, '')}`;
  const area = useRef<HTMLTextAreaElement>(null);
  const mirrorElement = useRef<HTMLDivElement>(null);
  const mirror = useRef<Mirror>(null);
  const letters = lettersOf(look);
  const color = String(look.font.color);
  // A textarea doesn't grow with its placeholder, whose second line would be cut off.
  const isOneLine = minHeight < 2 * (look.font.lineHeight + look.paddingVertical);

  useImperativeHandle(ref, () => ({ focus: () => area.current?.focus(), blur: () => area.current?.blur() }));

  useLayoutEffect(() => {
    if (area.current) write(area.current, written);
  }, [written]);

  useLayoutEffect(() => {
    const made = mirrorElement.current && new Mirror(mirrorElement.current, name);
    mirror.current = made;
    return () => made?.remove();
  }, [name]);

  useLayoutEffect(() => {
    const text = area.current?.value ?? '';
    mirror.current?.show(text, paint(text, painting));
  }, [name, paint, painting, written]);

  // React's `onSelect` misses a caret that is moved by touch.
  useEffect(() => {
    const report = () => {
      const field = area.current;
      if (field && document.activeElement === field) onSelect({ start: field.selectionStart, end: field.selectionEnd });
    };
    document.addEventListener('selectionchange', report);
    return () => document.removeEventListener('selectionchange', report);
  }, [onSelect]);

  return (
    <div style={{ maxHeight, overflowY: 'auto' }}>
      <style>{rulesOf(name, look)}</style>
      <div style={{ position: 'relative' }}>
        {/* Neither `value` nor `defaultValue`: React would set it after each key, making each letter an undo step. */}
        <textarea
          ref={area}
          className={isOneLine ? `${name} line` : name}
          aria-label={props.label}
          placeholder={props.placeholder}
          readOnly={!editable}
          autoComplete="off"
          autoCorrect={props.autoCorrect === false ? 'off' : undefined}
          spellCheck={props.autoCorrect}
          onInput={({ currentTarget: { value, selectionEnd }, nativeEvent: { inputType } }) => {
            if (!isWriting) onChange(value, selectionEnd, inputType === 'historyUndo' || inputType === 'historyRedo');
          }}
          onKeyDown={event => {
            const { selectionStart, selectionEnd } = event.currentTarget;
            const isTab = event.key === 'Tab' && !event.shiftKey && selectionStart < selectionEnd;
            const firstTool = isTab && findTools()?.querySelector<HTMLElement>('[tabindex="0"], button');
            if (!firstTool) return;
            event.preventDefault();
            firstTool.focus();
          }}
          onFocus={props.onFocus}
          onBlur={({ currentTarget, relatedTarget }) => {
            const tools = findTools();
            if (tools?.contains(relatedTarget)) lendFocus(currentTarget, tools, props.onBlur);
            else props.onBlur?.();
          }}
          style={{ ...letters, ...unseen, caretColor: color }}
        />
        <div
          ref={mirrorElement}
          aria-hidden
          className={`${name}-mirror`}
          style={{ ...letters, ...above, color, minHeight }}
        />
      </div>
    </div>
  );
}

const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  overflow: 'hidden',
  resize: 'none',
  outline: 'none',
  background: 'none',
  color: 'transparent',
};

// Below the textarea, the selection and an input method's marks would cover the letters.
const above: CSSProperties = { position: 'relative', pointerEvents: 'none', userSelect: 'none' };
