import { StyleSheet } from 'react-native';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';

/** The first heading, for screen readers, of a screen that shows none. */
export function UnseenTitle({ title }: { title: TextKey }) {
  const { translate } = useTranslation();
  return (
    <Text role="heading" color="transparent" style={styles.unseen}>
      {translate(title)}
    </Text>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } });
