import { cloneElement, type ReactElement } from 'react';
import { Text, type TextProps } from 'react-native';

import { textLinkProps } from '@/device/textLink';

import type { TextKey } from './keys';
import { richText, type TextValues } from './texts';
import { useTranslation } from './useTranslation';

/** How far the system's font size may enlarge a text before layouts break. */
export const MAX_FONT_SCALE = 1.4;

export interface LocalizedTextProps extends Omit<TextProps, 'children'> {
  textKey: TextKey | undefined;
  options?: TextValues;
  /** Shown when the key has no text. */
  fallback?: string;
  /** An empty text element for each tag of the text: `{ terms: <Text style={styles.link} onPress={openTerms} /> }`. */
  components?: Readonly<Record<string, ReactElement<TextProps>>>;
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

const withLinkProps = (props: TextProps) => (props.onPress ? { ...textLinkProps, ...props } : props);
