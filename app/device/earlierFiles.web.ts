import type { PickedFile } from './types';

export const filesToKeep = new Set<string>();

/** A page's files go with it. */
export const deleteEarlierFiles = () => {};

export const takenSince = (_time: number): PickedFile[] => [];
