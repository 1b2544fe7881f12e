import type { Customizations, Provider, Version } from '../records';

/** The versions of a post with their networks, in the order in which they were made. */
export const versionEntries = (versions: Partial<Customizations>) =>
  Object.entries(versions).filter(([, version]) => version) as [Provider, Version][];

export const isPhotoOrVideo = ({ type }: Version) => type === 'photo' || type === 'video';
