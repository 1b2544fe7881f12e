import type { CropPreset } from '../messages';
import type { Board, Gesture } from './Board';
import { centerOf, cornersOf, holds, largestFrame, moved, resized, type Box, type Point } from './geometry';
import { Shape } from './konva';

// In points on screen.
const HANDLE_RADIUS = 8;
const HANDLE_REACH = 28;
const LEAST_SIDE = 48;

/** Its place in `cornersOf`. */
const BOTTOM_RIGHT = 2;

/** The frame around what is kept of the photo. */
export class Crop {
  frame: Box;
  preset: CropPreset | undefined;
  readonly shape: Shape;

  constructor(
    private readonly board: Board,
    private readonly colors: { background: string; foreground: string },
  ) {
    this.frame = { x: 0, y: 0, ...board.photo };
    this.shape = new Shape({ listening: false, sceneFunc: context => this.draw(context._context) });
    board.controls.add(this.shape);
  }

  set(frame: Box, preset = this.preset) {
    this.frame = frame;
    this.preset = preset;
    this.board.controls.batchDraw();
  }

  choose(preset: CropPreset) {
    const { ratio } = preset;
    this.set(ratio ? largestFrame(ratio, centerOf(this.frame), this.board.photo) : this.frame, preset);
  }

  /** Moves the frame, or pulls its corner at the bottom right. */
  nudge(by: Point, resizes: boolean) {
    const { frame, board } = this;
    const [topLeft, , bottomRight] = cornersOf(frame);
    const start = resizes ? bottomRight : topLeft;
    const to = { x: start.x + by.x, y: start.y + by.y };
    this.set(resizes ? resized(frame, BOTTOM_RIGHT, to, this.limits) : moved(frame, to, board.photo));
  }

  /** A gesture that begins at a corner resizes the frame, one that begins inside moves it. */
  grab(at: Point): Gesture['move'] | undefined {
    const { frame, board, limits } = this;
    const { photo } = board;
    const following = (start: Point, to: Point) => ({ x: start.x + to.x - at.x, y: start.y + to.y - at.y });
    const [nearest] = cornersOf(frame)
      .map((place, corner) => ({ place, corner, distance: Math.hypot(place.x - at.x, place.y - at.y) }))
      .sort((one, other) => one.distance - other.distance);

    // In a small frame, as on a panorama, the corners reach less far: its middle must be left for moving it.
    const inside = holds(frame, at) ? [frame.width / 3, frame.height / 3] : [];
    if (nearest && nearest.distance <= Math.min(board.pixelsOf(HANDLE_REACH), ...inside)) {
      return to => this.set(resized(frame, nearest.corner, following(nearest.place, to), limits));
    }
    return holds(frame, at) ? to => this.set(moved(frame, following(frame, to), photo)) : undefined;
  }

  private get limits() {
    return { photo: this.board.photo, ratio: this.preset?.ratio, leastSide: this.board.pixelsOf(LEAST_SIDE) };
  }

  private draw(pen: CanvasRenderingContext2D) {
    const { board, colors, frame } = this;
    const { x, y, width, height } = frame;

    pen.beginPath();
    pen.rect(0, 0, board.photo.width, board.photo.height);
    pen.rect(x, y, width, height);
    pen.globalAlpha = 0.65;
    pen.fillStyle = colors.background;
    pen.fill('evenodd');

    pen.strokeStyle = pen.fillStyle = colors.foreground;
    pen.lineWidth = board.pixelsOf(1);
    pen.globalAlpha = 0.35;
    pen.strokeRect(x + width / 3, y, width / 3, height);
    pen.strokeRect(x, y + height / 3, width, height / 3);
    pen.globalAlpha = 1;
    pen.strokeRect(x, y, width, height);
    for (const corner of cornersOf(frame)) {
      pen.beginPath();
      pen.arc(corner.x, corner.y, board.pixelsOf(HANDLE_RADIUS), 0, 2 * Math.PI);
      pen.fill();
    }
  }
}
