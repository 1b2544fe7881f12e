import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Button, Card, Disc, SectionHead, Text } from '@/kit';

export interface HomeCard {
  title: TextKey;
  description?: TextKey;
  buttonTitle: TextKey;
  /** The illustration's icons: a large one, and two that circle it. */
  image?: readonly [IconName, IconName, IconName];
  action: () => void;
}

export function HomeOnboardingCard({ card: { title, description, buttonTitle, image, action } }: { card: HomeCard }) {
  const { translate } = useTranslation();
  return (
    <Card style={styles.card}>
      <View style={styles.texts}>
        <SectionHead small title={title} />
        {description && <Text color="textMuted">{translate(description)}</Text>}
        <Button
          small
          title={buttonTitle}
          rightView={<Icon name="arrowRight" size={15} color="link" strokeWidth={2.2} />}
          onPress={action}
          buttonStyle={styles.button}
        />
      </View>
      {image && (
        <View style={styles.illustration}>
          <Disc icon={image[0]} size={68} />
          <View style={styles.above}>
            <Disc icon={image[1]} tone="warning" size={30} />
          </View>
          <View style={styles.below}>
            <Disc icon={image[2]} tone="teal" size={30} />
          </View>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: spacing.xs },
  button: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: spacing.sm },
  illustration: { width: normalize(84), height: normalize(100), alignItems: 'center', justifyContent: 'center' },
  above: { position: 'absolute', top: 0, right: 0 },
  below: { position: 'absolute', bottom: 0, left: 0 },
});
