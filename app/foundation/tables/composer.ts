import type { Customizations } from '../records';

export const defaultCustomizations: Customizations = { default: { type: 'status', text: '' } };

export const newPostOptions = {
  hashtag: 0,
  location: 1,
  bookmark: 2,
  emoji: 3,
  preview: 4,
  mediaOptions: 5,
  signature: 6,
  followUpComments: 7,
  autoShare: 8,
  autoDelete: 9,
  delayBetweenAccounts: 10,
  aiAssist: 11,
  labels: 12,
} as const;

/** The menu of a media tile. */
export const mediaActions = {
  remove: 'remove',
  alternativeText: 'alternative_text',
  tag: 'tag',
  editTitleAndDescription: 'editTitleAndDescription',
  editThumbnail: 'editThumbnail',
  edit: 'edit',
} as const;

export type MediaAction = (typeof mediaActions)[keyof typeof mediaActions];

/** The menu of an attached link. */
export const linkActions = {
  remove: 'remove',
  reattachLink: 'reattach_link',
  attachNewLink: 'attach_new_link',
  editThumbnail: 'editThumbnail',
  editTitleAndDescription: 'editTitleAndDescription',
} as const;

export type LinkAction = (typeof linkActions)[keyof typeof linkActions];

/** The grade that the service gives a suggested hashtag in its `color`. */
export const hashtagColor = { poor0: 0, poor1: 1, good: 2, great3: 3, great4: 4 } as const;

export const unicodeTypes = { bold: 'BOLD', italic: 'ITALIC' } as const;

export type UnicodeType = (typeof unicodeTypes)[keyof typeof unicodeTypes];

/** An account without an auto-delete entry is "off"; an entry with `hide` is "autoHide". */
export const autoDeleteOptions = { off: 'off', autoDelete: 'autoDelete', autoHide: 'autoHide' } as const;

export type AutoDeleteOption = keyof typeof autoDeleteOptions;

/** The `mode` of a request for an AI text. */
export const aiMode = {
  complete: 'complete',
  reply: 'reply',
  rephrase: 'rephrase',
  partialRephrase: 'partial_rephrase',
} as const;

export type AiMode = (typeof aiMode)[keyof typeof aiMode];
