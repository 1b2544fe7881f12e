import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { getVersion } from '@/features/composer-state';
import type { Provider } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { LinkPreview } from './LinkPreview';

/** The card of a link post, or those of a carousel. */
export function LinkCards({ provider }: { provider: Provider }) {
  const cards = useAppSelector(state => {
    const { type, link, sublinks } = getVersion(state, provider);
    return type === 'carousel' ? sublinks : link;
  });
  const links = [cards ?? []].flat();

  return (
    <View style={styles.cards}>
      {links.map((link, index) => (
        <LinkPreview key={index} provider={provider} link={link} index={index} numberOfCards={links.length} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { marginHorizontal: spacing.xl, gap: spacing.md } });
