// Finds links as X does, which also takes "example.com" for one. It runs at every key press on an engine without a
// JIT, so it jumps from dot to dot and never walks the whole text.
import topLevelDomains from 'tlds';

interface FoundLink {
  url: string;
  start: number;
  end: number;
}

const latin = 'a-zA-Z0-9\\u00c0-\\u00d6\\u00d8-\\u00f6\\u00f8-\\u024f\\u0300-\\u036f\\u1e00-\\u1eff';
/** Other scripts count as a host name only after a scheme: many of them write no blanks around an address. */
const otherScripts = '\\u0370-\\u1dff\\u1f00-\\u1fff\\u3040-\\ud7af';
const pathLetter = `${latin}\\u0400-\\u04ff`;
const pathCharacter = `[${pathLetter}!*';:=+,.$/%#[\\]\\-\\u2013_~@|&]`;
const brackets = `\\((?:${pathCharacter}|\\(${pathCharacter}+\\))+\\)`;

const dotBeforeLetter = new RegExp(`\\.[a-zA-Z${otherScripts}]`, 'g');
// The patterns below are sticky: they are tried at one place only.
const scheme = new RegExp(`(?<=([hH][tT][tT][pP][sS]?://)([${latin}${otherScripts}_.-]{1,253}))`, 'y');
const bareHost = new RegExp(`(?<=([${latin}_.-]{1,253}))`, 'y');
const topLevel = new RegExp(`\\.(xn--[a-z0-9-]+|[a-zA-Z]+|[${otherScripts}]+)(?![a-zA-Z0-9@+-])`, 'y');
const label = new RegExp(`\\.[${latin}_-]+(?=\\.)`, 'y');
const labelOfAnyScript = new RegExp(`\\.[${latin}${otherScripts}_-]+(?=\\.)`, 'y');
const portPathAndQuery = new RegExp(
  `(?::\\d+)?(?:/(?:(?:${pathCharacter}|${brackets})*(?:[${pathLetter}=_#/+-]|${brackets}))?)?` +
    `(?:\\?[\\w!?*'@();:&=+$/%#[\\]\\-.,~|]*[\\w\\-&=#/])?`,
  'y',
);

let knownDomains: Set<string> | undefined;
const isTopLevel = (name: string) =>
  (knownDomains ??= new Set(topLevelDomains)).has(name.toLowerCase()) || name.startsWith('xn--');

function matchAt(pattern: RegExp, text: string, index: number) {
  pattern.lastIndex = index;
  return pattern.exec(text);
}

/** Where a match from `index` on ends, or 0 without one. Cheaper than `matchAt`: it builds no list of groups. */
function endOfMatch(pattern: RegExp, text: string, index: number) {
  pattern.lastIndex = index;
  return pattern.test(text) ? pattern.lastIndex : 0;
}

/** Follows the labels from a dot on. The host ends after the last one that is a top-level domain, if any is. */
function followLabels(text: string, dot: number, labelPattern: RegExp) {
  let hostEnd: number | undefined;
  let lastDot = dot;
  for (;;) {
    const name = matchAt(topLevel, text, lastDot)?.[1];
    if (name && isTopLevel(name)) hostEnd = topLevel.lastIndex;
    const nextDot = endOfMatch(labelPattern, text, lastDot);
    if (!nextDot) return { hostEnd, lastDot };
    lastDot = nextDot;
  }
}

// No link begins right after these: it would be the domain of an e-mail address or Mastodon name, a hashtag or a file.
const barsScheme = /[a-zA-Z0-9@＠$#＃]/;
const barsBareHost = /[@＠$#＃/]/;

/** A label that is empty or has a mark at its edge, or an underscore anywhere but in a subdomain. */
const malformedHost = /^[_.-]|[_.-]\.|_[^.]*\.[^.]*$/;

export function findLinks(text: string): FoundLink[] {
  const links: FoundLink[] = [];
  let from = 0;
  let lastEnd = 0;
  for (let dot; (dot = endOfMatch(dotBeforeLetter, text, from) - 2) >= 0;) {
    // By index: taking a match apart with `[, a, b]` goes through its iterator, which costs more than finding it.
    const withScheme = matchAt(scheme, text, dot);
    const prefix = withScheme?.[1] ?? '';
    const host = withScheme?.[2] ?? matchAt(bareHost, text, dot)?.[1] ?? '';
    const { hostEnd, lastDot } = followLabels(text, dot, prefix ? labelOfAnyScript : label);
    const start = dot - host.length - prefix.length;
    from = (host ? lastDot : dot) + 1;

    if (!host || !hostEnd || start < lastEnd) continue;
    if ((prefix ? barsScheme : barsBareHost).test(text.charAt(start - 1))) continue;
    if (malformedHost.test(text.slice(start + prefix.length, hostEnd))) continue;
    from = lastEnd = endOfMatch(portPathAndQuery, text, hostEnd);
    links.push({ url: text.slice(start, from), start, end: from });
  }
  return links;
}

/** The addresses in a text, in their order and as they are written: with or without a scheme. */
export const extractUrls = (text: string | null | undefined): string[] => findLinks(text ?? '').map(link => link.url);
