import type { Box, Point, Size } from './geometry';
import { Layer, Picture, Stage } from './konva';

/** Room around the photo for the handles at its corners. */
const MARGIN = 24;
/** Drawing the original at every frame would be slow. */
const LONGEST_SHOWN_SIDE = 1600;

/** What follows one finger, or the mouse, from the moment it comes down. */
export interface Gesture {
  move: (to: Point) => void;
  end: () => void;
}

/** A PNG stays one; as PNG, a photo would be huge. */
export const formatOf = ({ src }: HTMLImageElement) => (src.startsWith('data:image/png') ? 'image/png' : 'image/jpeg');

/** Puts the `ground` colour behind the transparent parts of the picture. */
export function fillGround(canvas: HTMLCanvasElement, ground: string) {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  pen.globalCompositeOperation = 'destination-over';
  pen.fillStyle = ground;
  pen.fillRect(0, 0, canvas.width, canvas.height);
}

function smallCopyOf(image: HTMLImageElement) {
  const scale = Math.min(1, LONGEST_SHOWN_SIDE / Math.max(image.naturalWidth, image.naturalHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(image.naturalWidth * scale);
  canvas.height = Math.ceil(image.naturalHeight * scale);
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  // Transparent parts are shown in grey, on which both black and white lettering can be read.
  fillGround(canvas, formatOf(image) === 'image/png' ? 'gray' : 'white');
  return canvas;
}

/** The photo on screen. Whatever lies on it is placed in the photo's pixels: only the stage is scaled. */
export class Board {
  readonly photo: Size;
  readonly stage: Stage;
  readonly marks = new Layer();
  readonly controls = new Layer();
  private readonly ground = new Layer({ listening: false });
  private shown: Box;

  constructor(
    private readonly container: HTMLDivElement,
    image: HTMLImageElement,
  ) {
    this.photo = { width: image.naturalWidth, height: image.naturalHeight };
    this.shown = { x: 0, y: 0, ...this.photo };
    this.stage = new Stage({ container, width: 1, height: 1 });
    this.stage.add(this.ground, this.marks, this.controls);
    this.ground.add(new Picture({ image: smallCopyOf(image), ...this.photo }));
    new ResizeObserver(() => this.show(this.shown)).observe(container);
  }

  /** Fills the board with this part of the photo, and hides the rest. */
  show(part: Box) {
    this.shown = part;
    const { clientWidth: width, clientHeight: height } = this.container;
    const scale = Math.min((width - 2 * MARGIN) / part.width, (height - 2 * MARGIN) / part.height);
    if (scale <= 0) return;
    this.stage.setAttrs({
      width,
      height,
      scaleX: scale,
      scaleY: scale,
      x: width / 2 - (part.x + part.width / 2) * scale,
      y: height / 2 - (part.y + part.height / 2) * scale,
    });
    for (const layer of [this.ground, this.marks]) layer.clip(part);
  }

  /** A length on screen, in the photo's pixels. */
  pixelsOf(points: number) {
    return points / this.stage.scaleX();
  }

  /** `begin` gives nothing for a touch that it doesn't want. A second finger is ignored. */
  onGesture(begin: (at: Point) => Gesture | undefined) {
    const { container } = this;
    let running: { id: number; gesture: Gesture } | undefined;

    container.addEventListener('pointerdown', event => {
      const gesture = running || event.button !== 0 ? undefined : begin(this.placeOf(event));
      if (!gesture) return;
      running = { id: event.pointerId, gesture };
      container.setPointerCapture(event.pointerId);
    });
    container.addEventListener('pointermove', event => {
      if (running?.id === event.pointerId) running.gesture.move(this.placeOf(event));
    });
    // Otherwise the browser takes a quick stroke for a fling, and spends the next tap on stopping that.
    container.addEventListener('touchmove', event => event.preventDefault(), { passive: false });
    for (const type of ['pointerup', 'pointercancel'] as const) {
      container.addEventListener(type, event => {
        if (running?.id !== event.pointerId) return;
        running.gesture.end();
        running = undefined;
      });
    }
  }

  private placeOf({ clientX, clientY }: PointerEvent): Point {
    const { left, top } = this.container.getBoundingClientRect();
    return { x: this.pixelsOf(clientX - left - this.stage.x()), y: this.pixelsOf(clientY - top - this.stage.y()) };
  }
}
