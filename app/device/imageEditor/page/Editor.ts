import type { CropPreset, EditorSettings } from '../messages';
import { Board, fillGround, formatOf } from './Board';
import { Crop } from './Crop';
import { cutOf, shorterSide, type Box, type Point } from './geometry';
import { Group, Picture, type Shape } from './konva';
import { Marks } from './Marks';

export type Tool = 'crop' | 'draw' | 'text' | 'stickers';

const JPEG_QUALITY = 0.92;
/** As a share of the crop's shorter side. */
const KEY_STEP = 0.02;

interface Step {
  frame: Box;
  preset: CropPreset | undefined;
  marks: Shape[];
  /** Equal for two steps that look the same. */
  look: string;
}

/** One photo with its edits and their undo steps. It doesn't know the buttons, which follow `onChange`. */
export class Editor {
  tool: Tool = 'crop';
  ink: string;
  readonly crop: Crop;
  readonly marks: Marks;
  onChange = () => {};
  private readonly board: Board;
  private readonly steps: Step[] = [];

  constructor(
    container: HTMLDivElement,
    private readonly image: HTMLImageElement,
    private readonly settings: EditorSettings,
  ) {
    this.ink = settings.inks[0]?.color ?? settings.colors.foreground;
    this.board = new Board(container, image);
    this.crop = new Crop(this.board, settings.colors);
    this.crop.preset = settings.cropPresets[0];
    this.marks = new Marks(this.board, {
      frame: () => this.crop.frame,
      accent: settings.colors.primary,
      onChange: () => this.noteStep(),
      onSelect: () => this.onChange(),
    });
    this.board.onGesture(at => {
      const move =
        this.tool === 'draw' ? this.marks.beginLine(at, this.ink) : this.tool === 'crop' && this.crop.grab(at);
      return move ? { move, end: () => this.noteStep() } : undefined;
    });
    this.setTool('crop');
  }

  get canUndo() {
    return this.steps.length > 1 || this.steps[0]?.look !== this.look();
  }

  /** For cropping the whole photo shows; for every other tool what will be stored, and no more. */
  setTool(tool: Tool) {
    this.tool = tool;
    this.marks.select(undefined);
    this.crop.shape.visible(tool === 'crop');
    this.board.marks.listening(tool === 'text' || tool === 'stickers');
    this.board.show(tool === 'crop' ? { x: 0, y: 0, ...this.board.photo } : this.crop.frame);
    this.noteStep();
  }

  setInk(ink: string) {
    this.ink = ink;
    this.marks.selectedText?.fill(ink);
  }

  write(text: string) {
    this.marks.write(text, this.ink, parseFloat(this.settings.fontSize) / 100);
    this.onChange();
  }

  /** For the keyboard. In `way`, 1 is one step to the right or down, and -1 one to the left or up. */
  nudge(way: Point, resizes: boolean) {
    const step = shorterSide(this.crop.frame) * KEY_STEP;
    const by = { x: way.x * step, y: way.y * step };
    if (this.tool === 'crop') this.crop.nudge(by, resizes);
    else this.marks.nudge(by, resizes);
  }

  /** Makes what has changed since the last step one step for `undo`. */
  noteStep() {
    const { frame, preset } = this.crop;
    const look = this.look();
    if (look !== this.steps.at(-1)?.look) this.steps.push({ frame, preset, marks: this.marks.copies(), look });
    this.onChange();
  }

  undo() {
    this.noteStep();
    if (this.steps.length > 1) this.steps.pop();
    const step = this.steps.at(-1);
    if (!step) return;
    this.crop.set(step.frame, step.preset);
    this.marks.replaceWith(step.marks);
    step.look = this.look();
    this.setTool(this.tool);
  }

  /** Cut from the original, not from the small copy on screen. */
  toDataUri() {
    const { cut, scale, width, height } = cutOf(this.crop.frame, this.board.photo);
    const whole = new Group({ x: -cut.x * scale, y: -cut.y * scale, scaleX: scale, scaleY: scale });
    whole.add(new Picture({ image: this.image, ...this.board.photo }), ...this.marks.copies());
    const canvas = whole.toCanvas({ x: 0, y: 0, width, height, pixelRatio: 1 });
    const format = formatOf(this.image);
    // JPEG has no transparency: the transparent parts of a WebP would turn black.
    if (format === 'image/jpeg') fillGround(canvas, 'white');
    const dataUri = canvas.toDataURL(format, JPEG_QUALITY);
    // iOS counts a canvas against its memory limit until it is emptied.
    canvas.width = canvas.height = 0;
    whole.destroy();
    return dataUri;
  }

  private look() {
    const { frame, preset } = this.crop;
    return JSON.stringify([frame, preset, this.board.marks.getChildren().map(mark => mark.getAttrs())]);
  }
}
