// The buttons around the photo. Every text from the app goes in as text, never as HTML.
import type { EditorSettings, EditorText } from '../messages';
import type { Editor, Tool } from './Editor';
import type { Point } from './geometry';

const tools: readonly Tool[] = ['crop', 'draw', 'text', 'stickers'];

const arrows: Partial<Record<string, Point>> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

export const part = <Part extends HTMLElement = HTMLButtonElement>(id: string) => document.getElementById(id) as Part;

export function dress({ colors, texts }: EditorSettings) {
  for (const [name, color] of Object.entries(colors)) document.documentElement.style.setProperty(`--${name}`, color);
  for (const element of document.querySelectorAll<HTMLElement>('[data-text]')) {
    element.textContent = texts[element.dataset.text as EditorText];
  }
  for (const element of document.querySelectorAll<HTMLElement>('[data-label]')) {
    element.setAttribute('aria-label', texts[element.dataset.label as EditorText]);
  }
  part<HTMLInputElement>('field').placeholder = texts.textField;
}

export function connect(editor: Editor, { cropPresets, inks, stickers }: EditorSettings) {
  const { crop, marks } = editor;
  const field = part<HTMLInputElement>('field');
  const switches = new Map<HTMLElement, () => boolean>();

  function onPress(button: HTMLElement, act: () => void, isOn?: () => boolean) {
    if (isOn) switches.set(button, isOn);
    button.addEventListener('click', () => {
      act();
      editor.noteStep();
    });
    return button;
  }

  function option(row: string, text: string) {
    const button = part(row).appendChild(document.createElement('button'));
    button.textContent = text;
    return button;
  }

  for (const tool of tools)
    onPress(
      part(tool),
      () => editor.setTool(tool),
      () => editor.tool === tool,
    );
  for (const preset of cropPresets) {
    onPress(
      option('presets', preset.label),
      () => crop.choose(preset),
      () => crop.preset === preset,
    );
  }
  for (const { name, color } of inks) {
    const swatch = onPress(
      option('inks', ''),
      () => editor.setInk(color),
      () => editor.ink === color,
    );
    swatch.setAttribute('aria-label', name);
    swatch.style.color = color;
  }
  for (const sticker of stickers) onPress(option('emojis', sticker), () => marks.addSticker(sticker));
  onPress(part('undo'), () => editor.undo());
  onPress(part('remove'), () => marks.removeSelected());

  field.addEventListener('input', () => editor.write(field.value));
  field.addEventListener('blur', () => editor.noteStep());
  field.addEventListener('keydown', ({ key, isComposing }) => {
    if (key !== 'Enter' || isComposing) return;
    field.blur();
    marks.select(undefined);
  });
  // A touch of the board moves no focus by itself, so the phone's keyboard would stay up.
  const board = part('board');
  board.addEventListener('pointerdown', () => field.blur());
  board.addEventListener('keydown', event => {
    const way = arrows[event.key];
    if (way) editor.nudge(way, event.shiftKey);
    else if (event.key === 'Enter') marks.selectNext();
    else if (event.key === 'Delete') marks.removeSelected();
    else return;
    event.preventDefault();
  });
  // Holding a key down makes one undo step.
  board.addEventListener('keyup', () => editor.noteStep());

  editor.onChange = () => {
    document.body.dataset.tool = editor.tool;
    for (const [button, isOn] of switches) button.setAttribute('aria-pressed', String(isOn()));
    part('undo').disabled = !editor.canUndo;
    part('remove').disabled = !marks.selected;
    const text = marks.selectedText?.text() ?? '';
    // Setting it anew would end the keyboard's composing of a word.
    if (field.value !== text) field.value = text;
  };
  editor.onChange();
}
