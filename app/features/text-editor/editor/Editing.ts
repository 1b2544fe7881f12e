import type { TextRange, WrittenText } from '@/device/types';
import { markupToPlainText } from '@/foundation/text';
import {
  chosen,
  type Doc,
  edit,
  parse,
  selectionAfter,
  splice,
  type Suggestion,
  toMarkup,
} from '@/foundation/text/doc';
import { observable, type Observable } from '@/foundation/utils/observable';
import { changeBetween } from '@/device/textChange';
import { type Trigger, triggerAt } from '../model/trigger';
import { waitingEditors } from './waitingText';

const UNDO_MEMORY = 300;

export interface EditingListeners {
  onTextChange?: (value: string) => void;
  onSelectedTextChange?: (selection: TextRange | null) => void;
}

interface Shown {
  doc: Doc;
  trigger?: Trigger;
  written: WrittenText;
}

const caretAt = (index: number): TextRange => ({ start: index, end: index });

/**
 * Stands between a field, which owns its text, and a caller, who owns the value. Nothing is written back to the field
 * while the user types: that is what keeps the caret, undo and input methods working.
 */
export class Editing {
  readonly shown: Observable<Shown>;
  private listeners: EditingListeners = {};
  private selection: TextRange;
  private reportedSelection: TextRange | null = null;
  private hasFocus = false;
  /** The last value that was sent to the caller or received from it. */
  private agreed: string;
  /** Values that went out and have not come back yet, oldest first. */
  private sent: string[] = [];
  private waiting?: { timer: ReturnType<typeof setTimeout>; receiver: EditingListeners['onTextChange'] };
  /** The field's undo brings back only letters. These bring back the mentions and shortcodes in them. */
  private earlier: Doc[] = [];
  private readonly pause: number;

  constructor(value: string, pause: number) {
    const doc = parse(value);
    this.pause = pause;
    this.agreed = value;
    this.selection = caretAt(doc.text.length);
    this.shown = observable<Shown>({ doc, written: { text: doc.text, selection: this.selection } });
  }

  private get doc() {
    return this.shown.get().doc;
  }

  listen(listeners: EditingListeners) {
    this.listeners = listeners;
  }

  /** The caller's value has changed. A value that this editor has sent is only an echo, however late it comes. */
  receive(value: string) {
    const echo = this.sent.findIndex(sent => sent === value || markupToPlainText(sent) === value);
    if (echo < 0) {
      if (value !== this.agreed) this.setText(value);
      return;
    }
    const isPlainForm = this.sent.splice(0, echo + 1)[echo] !== value;
    if (!isPlainForm || this.sent.length > 0) return;
    // A post's common version keeps no markup.
    this.agreed = value;
    this.shown.set({ ...this.shown.get(), doc: { text: this.doc.text, spans: [] } });
  }

  setText = (value: string) => {
    this.drop();
    this.sent = [];
    this.agreed = value;
    const doc = parse(value);
    const change = changeBetween(this.doc.text, doc.text, this.selection.end + doc.text.length - this.doc.text.length);
    const selection = doc.text === this.doc.text ? this.selection : selectionAfter(this.selection, change);
    // Without the focus, it was a sheet that replaced the selected words: the next key must not delete the new ones.
    this.write(doc, this.hasFocus ? selection : caretAt(selection.end));
  };

  type = (text: string, caret: number | undefined, isUndo: boolean) => {
    const doc = (isUndo && this.earlier.findLast(past => past.text === text)) || edit(this.doc, text, caret);
    this.remember();
    this.selection = caretAt(caret ?? Math.min(this.selection.end, text.length));
    this.shown.set({ ...this.shown.get(), doc, trigger: triggerAt(doc, this.selection.end) });
    this.reportSelection();
    this.wait();
  };

  select = (selection: TextRange) => {
    const shown = this.shown.get();
    const isSame = selection.start === this.selection.start && selection.end === this.selection.end;
    // A tap at the end of a new page's text moves no caret, but may return to a mention that waits to be finished.
    if (isSame && (shown.trigger || !this.hasFocus)) return;
    this.selection = selection;
    const trigger = selection.start === selection.end ? triggerAt(shown.doc, selection.end) : undefined;
    if (trigger || shown.trigger) this.shown.set({ ...shown, trigger });
    this.reportSelection();
  };

  setFocus(hasFocus: boolean) {
    this.hasFocus = hasFocus;
    if (!hasFocus) this.flush();
    this.reportSelection();
  }

  choose = (suggestion: Suggestion) => {
    const { doc, trigger } = this.shown.get();
    if (!trigger) return;
    const piece = chosen(trigger.kind, suggestion);
    this.write(splice(doc, trigger, piece), caretAt(trigger.start + piece.text.length));
    this.wait();
  };

  /** Hands a waiting text over at once. Gives the present value. */
  flush = () => {
    const { waiting } = this;
    const value = toMarkup(this.doc);
    this.drop();
    if (waiting && value !== this.agreed) {
      this.agreed = value;
      this.sent.push(value);
      waiting.receiver?.(value);
    }
    return value;
  };

  /** Takes a waiting text out of the field too. */
  discard() {
    this.setText(this.agreed);
  }

  drop() {
    clearTimeout(this.waiting?.timer);
    this.waiting = undefined;
    waitingEditors.delete(this);
  }

  private wait() {
    this.drop();
    // The present receiver: by the end of the pause the caller may be showing another version.
    this.waiting = { timer: setTimeout(this.flush, this.pause), receiver: this.listeners.onTextChange };
    waitingEditors.add(this);
    if (this.pause === 0) this.flush();
  }

  private write(doc: Doc, selection: TextRange) {
    this.remember();
    this.selection = selection;
    this.shown.set({ doc, written: { text: doc.text, selection } });
    this.reportSelection();
  }

  private remember() {
    if (this.doc.spans.length > 0) this.earlier = [...this.earlier.slice(-UNDO_MEMORY), this.doc];
  }

  private reportSelection() {
    const selected = this.hasFocus && this.selection.start < this.selection.end ? this.selection : null;
    if (selected === this.reportedSelection) return;
    this.reportedSelection = selected;
    // The positions of a selection are right only in the present text, so the caller has to get that first.
    if (selected) this.flush();
    this.listeners.onSelectedTextChange?.(selected);
  }
}
