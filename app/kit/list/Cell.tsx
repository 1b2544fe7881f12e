import type { FlashListProps } from '@shopify/flash-list';

/** Phones read a list by where its rows stand, so the list's own cells serve. */
export const Cell: FlashListProps<unknown>['CellRendererComponent'] = undefined;
