// The letters of the browser's coloured field. They are coloured with CSS highlights, not with spans: a browser rounds
// the width of a span, and some words would wrap elsewhere than in the textarea.
import type { ColoredRun, Ink } from './types';

interface Paragraph {
  text: string;
  node: Text;
  isInSight: boolean;
  runs: ColoredRun[];
  /** The runs, in a form that is cheap to compare. */
  colouring: string;
  marks: { ink: Ink; range: StaticRange }[];
}

/** Without something in it, an empty line would have no height. */
const shown = (text: string) => text || '\u200b';

/**
 * One block for each paragraph, so that a keystroke lays out and paints only the one that it changes. At every change
 * of the page the browser goes through all highlights, so only the paragraphs in sight have theirs.
 */
export class Mirror {
  private paragraphs: Paragraph[] = [];
  private readonly highlights = new Map<Ink, Highlight>();
  private readonly element: HTMLElement;
  private readonly name: string;
  private readonly sight = new IntersectionObserver(
    entries => {
      for (const { target, isIntersecting } of entries) {
        const paragraph = this.paragraphs.find(({ node }) => node.parentElement === target);
        if (paragraph) this.mark(Object.assign(paragraph, { isInSight: isIntersecting }));
      }
    },
    { scrollMargin: '100px 0px' },
  );

  /** An ink is styled by `::highlight(name-ink)`. */
  constructor(element: HTMLElement, name: string) {
    this.element = element;
    this.name = name;
  }

  show(text: string, runs: ColoredRun[]) {
    this.write(text.split('\n'));
    // Older browsers have no highlights, and show plain text.
    if (!('highlights' in CSS)) return;
    let start = 0;
    for (const paragraph of this.paragraphs) {
      const end = start + paragraph.text.length;
      const own = runs
        .filter(run => run.start < end && run.end > start)
        .map(run => ({ ink: run.ink, start: Math.max(run.start, start) - start, end: Math.min(run.end, end) - start }));
      this.colour(paragraph, own);
      start = end + 1;
    }
  }

  remove() {
    this.sight.disconnect();
    this.element.replaceChildren();
    for (const ink of this.highlights.keys()) CSS.highlights.delete(`${this.name}-${ink}`);
  }

  private write(texts: string[]) {
    const { paragraphs } = this;
    const surplus = paragraphs.length - texts.length;
    let at = 0;
    while (at < Math.min(paragraphs.length, texts.length) && paragraphs[at]?.text === texts[at]) at++;

    for (const gone of paragraphs.splice(at, Math.max(surplus, 0))) {
      this.colour(gone, []);
      gone.node.parentElement?.remove();
    }
    while (paragraphs.length < texts.length) {
      const block = this.element.insertBefore(document.createElement('div'), this.element.children.item(at));
      const node = block.appendChild(new Text(shown('')));
      paragraphs.splice(at, 0, { text: '', node, isInSight: true, runs: [], colouring: '', marks: [] });
      this.sight.observe(block);
    }
    paragraphs.forEach((paragraph, index) => {
      const text = texts[index] ?? '';
      if (paragraph.text === text) return;
      this.colour(paragraph, []);
      paragraph.text = text;
      paragraph.node.data = shown(text);
    });
  }

  private colour(paragraph: Paragraph, runs: ColoredRun[]) {
    const colouring = runs.map(run => `${run.ink} ${run.start} ${run.end}`).join();
    if (colouring === paragraph.colouring) return;
    this.mark(Object.assign(paragraph, { colouring, runs }));
  }

  private mark(paragraph: Paragraph) {
    const { node, runs, isInSight, marks } = paragraph;
    for (const { ink, range } of marks) this.highlightOf(ink).delete(range);
    paragraph.marks = (isInSight ? runs : []).map(({ ink, start, end }) => {
      const range = new StaticRange({ startContainer: node, startOffset: start, endContainer: node, endOffset: end });
      this.highlightOf(ink).add(range);
      return { ink, range };
    });
  }

  private highlightOf(ink: Ink) {
    let highlight = this.highlights.get(ink);
    if (!highlight) {
      highlight = new Highlight();
      this.highlights.set(ink, highlight);
      CSS.highlights.set(`${this.name}-${ink}`, highlight);
    }
    return highlight;
  }
}
