import type { Version } from '@/foundation/records';

export interface Subject {
  text: string;
  /** An address. */
  image?: string;
}

/** What hashtags are suggested for. None where the version has neither words nor a picture. */
export function subjectOf(version: Version | undefined): Subject | undefined {
  const text = version?.text ?? '';
  if (version?.type === 'link')
    return { text: `${text}${version.link?.title ?? ''} ${version.link?.description ?? ''}` };
  const image = version?.media?.[0]?.path;
  return text || image ? { text, image } : undefined;
}
