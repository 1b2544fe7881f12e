export { displayConvertedText, eachSign, keycap, letterTable } from './letterStyles';
export { extractUrls } from './links';
export {
  comesFrom,
  type MarkupKind,
  markupToPlainText,
  mentionMarkup,
  parseMarkup,
  sameText,
  shortcodeMarkup,
  triggers,
} from './markup';
export { hashtagPattern, linkPattern, parsePostText } from './parsePostText';
export { checkTextWarning, getTextWarnings, getTwitterOrMastodonTextLength } from './textLength';
export { hasWeightedLength, weightedLength } from './weightedLength';
