import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Provider } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { mediaTraits } from '@/foundation/tables/networkTraits';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { CancelAndSave } from '../buttons/CancelAndSave';
import { LayerContent } from '../overlays/LayerContent';
import { PopUp } from '../overlays/PopUp';
import { LimitedInput } from './LimitedInput';

type Captioned = { caption?: string | null };

interface FormProps<Item extends Captioned> {
  media: Item;
  /** The network's limit. A longer text is marked, but can be saved, up to the general limit. */
  charactersLimit?: number;
  /** The network whose version the composer is editing. It only decides the placeholder. */
  customizingProvider?: Provider | null;
  /** Gets the text as typed, even if it is empty. */
  customAltTextSave: (text: string, media: Item) => void;
  /** Closes the pop-up: called by Cancel, and after a save. */
  onCancel: () => void;
}

interface AlternativeTextProps<Item extends Captioned> extends FormProps<Item> {
  isVisible: boolean;
  onHidden?: () => void;
}

/** The pop-up in which the user describes a picture for those who can't see it. */
export function AlternativeText<Item extends Captioned>({ isVisible, onHidden, ...form }: AlternativeTextProps<Item>) {
  const { translate } = useTranslation();
  const title = translate(AppStrings.NEW_POST_ALTERNATIVE_TEXT);
  return (
    <PopUp isVisible={isVisible} title={title} hasOwnScroll style={styles.bare} onHidden={onHidden}>
      <Form {...form} />
    </PopUp>
  );
}

function Form<Item extends Captioned>(props: FormProps<Item>) {
  const longest = charLimit().default;
  const { media, charactersLimit = longest, customizingProvider, customAltTextSave, onCancel } = props;
  const { translate } = useTranslation();
  const [text, setText] = useState(media.caption ?? '');
  const isForReaders = customizingProvider && mediaTraits[customizingProvider]?.altText === 'forReaders';
  const placeholder = isForReaders
    ? AppStrings.NEW_POST_DESCRIBE_FOR_ACCESSIBILITY
    : AppStrings.NEW_POST_CAPTION_OR_ALT_TEXT;

  const save = () => {
    customAltTextSave(text, media);
    onCancel();
  };

  return (
    <LayerContent
      style={styles.content}
      footer={<CancelAndSave canSave={text.length <= longest} onSave={save} onCancel={onCancel} />}
    >
      <LimitedInput
        value={text}
        limit={charactersLimit}
        label={translate(AppStrings.NEW_POST_ALTERNATIVE_TEXT)}
        placeholder={translate(placeholder)}
        onChangeText={setText}
      />
      <Text variant="caption" align="right" color={text.length > charactersLimit ? 'errorText' : 'textMuted'}>
        {`${text.length}/${charactersLimit}`}
      </Text>
    </LayerContent>
  );
}

const styles = StyleSheet.create({
  bare: { padding: 0, gap: 0 },
  content: { paddingHorizontal: spacing.xl, gap: spacing.xs },
});
