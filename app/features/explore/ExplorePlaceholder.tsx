import { useTranslation, type TextKey } from '@/i18n';
import { Button, Message } from '@/kit';

interface Props {
  header: TextKey;
  buttonText: TextKey;
  onPress: () => void;
}

/** Stands in for the articles of a tab that has none, with the way to get some. */
export function ExplorePlaceholder({ header, buttonText, onPress }: Props) {
  const { translate } = useTranslation();
  return (
    <Message icon="newspaper" title={translate(header)}>
      <Button buttonType="tertiary" title={buttonText} onPress={onPress} />
    </Message>
  );
}
