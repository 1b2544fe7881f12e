import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { unseen } from '../base/unseen';
import { useReadFirst } from '../navigation/useReadFirst';

/** The first heading, for screen readers, of a screen that shows none. */
export function UnseenTitle({ title }: { title: TextKey }) {
  const { translate } = useTranslation();
  return (
    <Text ref={useReadFirst()} role="heading" style={unseen}>
      {translate(title)}
    </Text>
  );
}
