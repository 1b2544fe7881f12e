export { displayConvertedText, letterTable, type LetterTable } from './letterStyles';
export { extractUrls, findLinks, type FoundLink } from './links';
export {
  comesFrom,
  type MarkupData,
  type MarkupKind,
  type MarkupPart,
  markupToPlainText,
  mentionMarkup,
  parseMarkup,
  shortcodeMarkup,
  type TextPart,
  triggers,
} from './markup';
export { hashtagPattern, linkPattern, parseLinks, parsePostText } from './parsePostText';
export { checkTextWarning, getTextWarnings, getTwitterOrMastodonTextLength } from './textLength';
export { hasWeightedLength, weightedLength, type WeightedNetwork } from './weightedLength';
