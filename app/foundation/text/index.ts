export { displayConvertedText, letterTable } from './letterStyles';
export { extractUrls, findLinks } from './links';
export {
  comesFrom,
  type MarkupData,
  type MarkupKind,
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
