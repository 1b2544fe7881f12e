import type { Version } from '../records';
import { markupToPlainText } from '../text';

/** "postInsights" and "post_insights" both give "Post Insights". */
export function humanizeString(text: string | null | undefined) {
  const words = (text ?? '').replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2').match(/[\p{L}\p{M}\p{N}]+/gu) ?? [];
  return words.map(word => word.replace(/^./u, first => first.toUpperCase())).join(' ');
}

export const humanizeSocialNetworkName = (provider: string | null | undefined) =>
  humanizeString(provider?.split('_')[0]);

export function copyPostText({ text, type, link }: Pick<Version, 'text' | 'type' | 'link'>) {
  const plain = markupToPlainText(text);
  return type === 'link' && link?.url ? `${plain}\n\n${link.url}` : plain;
}

export const replaceBrWithNewline = (text: string) => text.replace(/<br\s*(?:\/\s*)?>/g, '\n');

/** For a preview of a few lines. On networks that drop blank lines, people fill them with the braille blank. */
export const withoutBlankLines = (text: string) => text.replace(/\n[\s\u2800]+/g, '\n');

export function escapeRegExp(text: string): string;
export function escapeRegExp(text: string | null | undefined): string | undefined;
export function escapeRegExp(text: string | null | undefined) {
  return text?.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}

export const getLastSlashIndex = (path: string) => path.lastIndexOf('/');
