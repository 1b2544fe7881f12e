import { StyleSheet, View } from 'react-native';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { Button, Card, openLink, Row, Text } from '@/kit';
import { IconLine } from './IconLine';

/** Always English, on purpose. */
const texts = { code: 'Show this code at the shop', valid: 'Valid', order: 'Order Online', more: 'Learn More' };

/** The title and the period of an offer or an event. */
export function GoogleTitle({ details }: Pick<Post, 'details'>) {
  const time = useTime();
  if (details.type === 'update' || !(details.title || details.start || details.end)) return null;
  const start = time.localizeDate(details.start, dateFormat.longDateFormat);
  const period = (start && `${start} - `) + time.localizeDate(details.end, dateFormat.dateTimeFormat);

  return (
    <View style={styles.title}>
      <IconLine icon={details.type === 'offer' ? 'badgePercent' : 'calendar'} variant="h2">
        {details.title}
      </IconLine>
      {period ? <Text color="textMuted">{period}</Text> : null}
    </View>
  );
}

/** The post's button, and an offer's code. */
export function GoogleAction({ details, url }: Pick<Post, 'details' | 'url'>) {
  const time = useTime();
  const isOffer = details.type === 'offer';
  const period = [details.start, details.end].map(date => time.localizeDate(date, dateFormat.dateFormat));
  const open = url ? () => openLink(url) : undefined;

  return (
    <>
      {isOffer && url ? <Row noTranslation role="link" icon="link" title={url} onPress={open} /> : null}
      {isOffer && (
        <Card kind="outlined" style={styles.coupon}>
          <Text color="textMuted">{texts.code}</Text>
          <Text variant="heading" selectable>
            {details.coupon}
          </Text>
          {period.some(Boolean) && <Text variant="caption">{`${texts.valid} ${period.join(' - ')}`}</Text>}
        </Card>
      )}
      <Button
        noTranslation
        buttonType="tertiary"
        title={isOffer ? texts.order : texts.more}
        isDisabled={!open}
        onPress={open}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { gap: spacing.xs },
  coupon: { alignItems: 'center', gap: spacing.xs, borderStyle: 'dashed' },
});
