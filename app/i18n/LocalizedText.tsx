import { cloneElement, type ReactElement } from 'react';
import { Text, type TextProps } from 'react-native';

import { pressKeys } from '@/device/pressKeys';

import type { TextKey } from './keys';
import { richText, type TextValues } from './texts';
import { useTranslation } from './useTranslation';

/** How far the system's font size may enlarge a text before layouts break. */
export const MAX_FONT_SCALE = 1.4;

interface PartProps extends Omit<TextProps, 'children'> {
  onPress?: () => void;
}

interface LocalizedTextProps extends PartProps {
  textKey: TextKey | undefined;
  options?: TextValues;
  /** Shown when the key has no text. */
  fallback?: string;
  /** An empty text element for each tag of the text: `{ terms: <Text style={styles.link} onPress={openTerms} /> }`. */
  components?: Readonly<Record<string, ReactElement<PartProps>>>;
}

export function LocalizedText({ textKey, options, fallback, components, ...textProps }: LocalizedTextProps) {
  const { language, translate } = useTranslation();

  const content = components
    ? richText(language, textKey, options, fallback).map(({ text, tag }, index) => {
        const element = tag && components[tag];
        return element ? cloneElement(element, { key: index, ...withLinkProps(element.props) }, text) : text;
      })
    : translate(textKey, options, fallback);

  return (
    <Text maxFontSizeMultiplier={MAX_FONT_SCALE} {...withLinkProps(textProps)}>
      {content}
    </Text>
  );
}

/** A text that acts on a press is a link to screen readers and keyboards, unless its caller names another role. */
function withLinkProps(props: PartProps): PartProps {
  const { onPress, role = 'link' } = props;
  return onPress ? { role, ...pressKeys(role, onPress), ...props } : props;
}
