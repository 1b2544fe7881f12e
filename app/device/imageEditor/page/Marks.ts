import type { Board, Gesture } from './Board';
import { centerOf, clamp, shorterSide, type Box, type Point } from './geometry';
import { Line, Text, Transformer, type Shape } from './konva';

// As shares of the crop's shorter side, so that they look the same on every photo.
const PEN_WIDTH = 0.015;
const STICKER_SIZE = 0.25;
/** Of the crop's width. A longer text wraps. */
const WIDEST_TEXT = 0.9;

/** How much larger a key makes a mark. */
const KEY_SCALE = 1.1;

const FONT = 'system-ui, -apple-system, Roboto, sans-serif';

interface Surroundings {
  frame: () => Box;
  accent: string;
  /** The user has moved, turned or scaled something. */
  onChange: () => void;
  onSelect: () => void;
}

/** What the user has put on the photo: lines, texts and stickers. The last two can be selected and moved. */
export class Marks {
  selected: Text | undefined;
  private readonly handles: Transformer;

  constructor(
    private readonly board: Board,
    private readonly around: Surroundings,
  ) {
    this.handles = new Transformer({
      enabledAnchors: ['top-left', 'top-right', 'bottom-left', 'bottom-right'],
      flipEnabled: false,
      padding: 12,
      anchorSize: 16,
      anchorCornerRadius: 8,
      anchorStroke: around.accent,
      borderStroke: around.accent,
      rotateAnchorOffset: 28,
      rotationSnaps: [0, 90, 180, 270],
      anchorStyleFunc: anchor => anchor.hitStrokeWidth(24),
      boundBoxFunc: (before, after) => (after.height < 16 && after.height < before.height ? before : after),
    });
    board.controls.add(this.handles);

    // On the stage and the layer, not on each mark: copies of a mark would take its listeners along.
    board.stage.on('mousedown touchstart', ({ target }) => {
      if (target instanceof Text) this.select(target);
      else if (target === board.stage) this.select(undefined);
    });
    board.marks.on('dragmove', ({ target }) => this.place(target, target.position()));
    board.marks.on('dragend', around.onChange);
    this.handles.on('transformend', around.onChange);
  }

  /** The selected mark, unless it is a sticker. */
  get selectedText() {
    return this.selected?.name() === 'text' ? this.selected : undefined;
  }

  select(mark: Text | undefined) {
    if (mark === this.selected) return;
    this.selected = mark;
    this.handles.nodes(mark ? [mark] : []);
    this.around.onSelect();
  }

  /** Selects the first mark if none or the last one is selected, so that the keyboard reaches all of them. */
  selectNext() {
    const marks = this.board.marks.getChildren().filter(mark => mark instanceof Text);
    this.select(marks[marks.findIndex(mark => mark === this.selected) + 1] ?? marks[0]);
  }

  /** Moves the selected mark, or changes its size. */
  nudge({ x, y }: Point, resizes: boolean) {
    const { selected } = this;
    if (!selected) return;
    const scale = selected.scaleX() * (x + y > 0 ? KEY_SCALE : 1 / KEY_SCALE);
    if (resizes) selected.scale({ x: scale, y: scale });
    else this.place(selected, { x: selected.x() + x, y: selected.y() + y });
  }

  beginLine({ x, y }: Point, ink: string): Gesture['move'] {
    // The second point makes a dot of a tap.
    const points = [x, y, x + 0.01, y];
    const strokeWidth = shorterSide(this.around.frame()) * PEN_WIDTH;
    const line = new Line({ points, stroke: ink, strokeWidth, lineCap: 'round', lineJoin: 'round', listening: false });
    this.board.marks.add(line);
    return to => void line.points([...line.points(), to.x, to.y]);
  }

  addSticker(sticker: string) {
    this.add('sticker', sticker, STICKER_SIZE);
  }

  /** Changes the selected text, or begins a new one. An emptied text is removed. */
  write(text: string, ink: string, size: number) {
    if (!this.selectedText) this.add('text', text, size, ink);
    else if (text === '') this.removeSelected();
    else this.fit(this.selectedText.text(text));
  }

  removeSelected() {
    const { selected } = this;
    this.select(undefined);
    selected?.destroy();
  }

  copies() {
    return this.board.marks.getChildren().map(mark => mark.clone() as Shape);
  }

  replaceWith(marks: readonly Shape[]) {
    this.select(undefined);
    this.board.marks.destroyChildren();
    for (const mark of marks) this.board.marks.add(mark.clone() as Shape);
  }

  /** As near as the frame allows. */
  private place(mark: { position: (to: Point) => unknown }, to: Point) {
    const { x, y, width, height } = this.around.frame();
    mark.position({ x: clamp(to.x, x, x + width), y: clamp(to.y, y, y + height) });
  }

  private add(name: 'text' | 'sticker', text: string, size: number, fill?: string) {
    const frame = this.around.frame();
    const fontSize = shorterSide(frame) * size;
    const font = { fontSize, fontFamily: FONT, fontStyle: name === 'text' ? 'bold' : 'normal', lineHeight: 1.2 };
    const mark = new Text({ name, text, ...font, ...centerOf(frame), align: 'center', draggable: true });
    if (fill) mark.fill(fill);
    this.board.marks.add(mark);
    this.fit(mark);
    this.select(mark);
  }

  /** A mark is placed by its middle, so that a text grows to both sides. */
  private fit(mark: Text) {
    const widest = (this.around.frame().width * WIDEST_TEXT) / mark.scaleX();
    if (mark.setAttr('width', undefined).width() > widest) mark.width(widest);
    mark.offset({ x: mark.width() / 2, y: mark.height() / 2 });
  }
}
