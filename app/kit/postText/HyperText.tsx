import { parseLinks } from '@/foundation/text/parsePostText';
import { Text, type TextProps } from '../base/Text';
import { openLink } from './openLink';
import { TextLink } from './TextLink';

interface HyperTextProps extends Omit<TextProps, 'children'> {
  children: string | null | undefined;
  /** Whether a press on an address opens it. Give false in a row that is itself pressed. */
  linkDefault?: boolean;
}

/** A text without markup, such as an article's summary, with its addresses in colour. For a post take `PostText`. */
export function HyperText({ children, linkDefault = true, ...textProps }: HyperTextProps) {
  return (
    <Text {...textProps}>
      {parseLinks(children ?? '').map(({ partType, text }, index) =>
        partType ? (
          <TextLink key={index} onPress={linkDefault ? () => openLink(text) : undefined}>
            {text}
          </TextLink>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
