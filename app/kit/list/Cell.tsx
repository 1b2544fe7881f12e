import type { FlashListProps } from '@shopify/flash-list';

/** Screen readers on phones go by where the rows are on screen, so the list's own cells will do. */
export const Cell: FlashListProps<unknown>['CellRendererComponent'] = undefined;
