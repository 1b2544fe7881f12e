import { View } from 'react-native';
import { useAppDispatch, type AppDispatch } from '@/core/hooks';
import { openComposer } from '@/features/composer';
import { newPostSetText } from '@/features/composer-state';
import { externalLinks } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import type { HomeWidget } from '@/foundation/records';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, navigate, openLink, SectionHead, Spoken, Text } from '@/kit';
import { layout } from './layout';

const steps = new Map<HomeWidget['id'], (item: HomeWidget, dispatch: AppDispatch) => unknown>([
  ['schedule_post_today', () => navigate('NewPostNavigation')],
  ['schedule_post_tomorrow', () => navigate('NewPostNavigation')],
  ['share_affiliate_link', ({ caption }, dispatch) => dispatch(openComposer(newPostSetText(caption ?? '')))],
  ['join_ambassador_program', () => openLink(externalLinks.ambassador)],
]);

/** The checklist that the service proposes. */
export function ThingsToDo({ items }: { items: readonly HomeWidget[] }) {
  if (items.length === 0) return null;
  return (
    <View style={layout.section}>
      <SectionHead title={AppStrings.HOME_THINGS_TO_DO} />
      {items.map(item => (
        <ThingToDo key={item.id} item={item} />
      ))}
    </View>
  );
}

function ThingToDo({ item }: { item: HomeWidget }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { translate } = useTranslation();
  // The service calls an item `enabled` once it is done.
  const isDone = item.enabled;
  const step = isDone ? undefined : steps.get(item.id);

  return (
    <Card kind="outlined" onPress={step && (() => step(item, dispatch))} style={styles.card}>
      <View style={[styles.bar, item.color ? { backgroundColor: item.color } : undefined]} />
      <View style={styles.texts}>
        <Text variant="h2" color={isDone ? 'textMuted' : 'text'}>
          {item.title}
        </Text>
        <Text color="textMuted">{item.description}</Text>
      </View>
      {isDone ? (
        <Spoken text={translate(AppStrings.HOME_DONE)}>
          <Icon name="circleCheck" size={22} color="successText" />
        </Spoken>
      ) : (
        <Icon name="circle" size={22} color="borderStrong" />
      )}
    </Card>
  );
}

const useStyles = themedStyles(colors => ({
  card: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.md },
  bar: { alignSelf: 'stretch', width: normalize(5), borderRadius: radii.round, backgroundColor: colors.black },
  texts: { flex: 1, gap: spacing.xxs },
}));
