import type { ReactNode } from 'react';
import type { MarkupData, TextPart } from '@/foundation/text/markup';
import { parsePostText } from '@/foundation/text/parsePostText';
import { withoutBlankLines } from '@/foundation/utils/text';
import { Text, type TextProps } from '../base/Text';
import { openLink } from './openLink';
import { TextLink } from './TextLink';

/** Each coloured hashtag is an element, and thousands block the screen for seconds. No network takes as many. */
const MOST_HASHTAGS = 500;

interface PostTextProps extends Omit<TextProps, 'children'> {
  /** As it is stored, with its markup. */
  text: string | null | undefined;
  /** Called when a mention is pressed. */
  onClick?: (mention: MarkupData) => void;
  /** Whether a press on an address opens it. Give false in a row that is itself pressed. */
  linkDefault?: boolean;
  /** At the end of the same text: an "edited" mark. */
  innerTextChildren?: ReactNode;
}

/** The text of a post, a note or a comment, with its mentions, hashtags and addresses in colour. */
export function PostText({ text, onClick, linkDefault = true, innerTextChildren, ...textProps }: PostTextProps) {
  const pressOf = ({ partType, text: shown, data }: TextPart) => {
    if (partType === 'link' && linkDefault) return () => openLink(shown);
    if (partType === 'mention' && onClick) return () => onClick(data);
    return undefined;
  };

  // `Text` leaves out blank lines only if it gets the text in one piece.
  const shown = textProps.numberOfLines ? withoutBlankLines(text ?? '') : text;
  return (
    <Text {...textProps}>
      {parsePostText(shown, MOST_HASHTAGS).map((part, index) =>
        part.partType ? (
          <TextLink key={index} onPress={pressOf(part)}>
            {part.text || `@${part.data?.id}`}
          </TextLink>
        ) : (
          part.text
        ),
      )}
      {innerTextChildren}
    </Text>
  );
}
