import type { RefObject } from 'react';

export type Scrollable = RefObject<{ getScrollableNode(): unknown } | null>;

/** Lets a mouse drag what scrolls sideways, as a finger does. With `paged`, it comes to rest on a whole page. */
export function useMouseDrag(_scrollable: Scrollable, _options?: { paged?: boolean; enabled?: boolean }): void {}

/** Properties for a view that is dragged itself, so that the strip or pager around it stays still. */
export const ownDrag: object = {};
