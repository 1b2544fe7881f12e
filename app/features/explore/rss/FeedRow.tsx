import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { IconName } from '@/foundation/icons';
import type { Id } from '@/foundation/records';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { IconButton, Indicator } from '@/kit';
import { StatusLine } from '../CardGrid';
import { chosenOf, type RssFilterChoice } from './filterChoice';

type Command = (id: Id) => void | Promise<void>;

interface Props {
  filters: RssFilterChoice;
  onSyncPress: Command;
  onEditPress: Command;
  onDeletePress: Command;
}

/** Whose articles the list shows. A single feed comes with its commands. */
export function FeedRow({ filters, onSyncPress, onEditPress, onDeletePress }: Props) {
  const { translate } = useTranslation();
  const isSyncing = useAppSelector(state => state.explore.syncRssFeedLoading);
  const isDeleting = useAppSelector(state => state.explore.deleteRssFeedLoading);
  const { id, name } = chosenOf(filters.rss_feeds) ?? {};
  const usage = chosenOf(filters.usage);

  function command(icon: IconName, label: TextKey, onPress: Command, isRunning?: boolean) {
    if (id === undefined) return null;
    if (isRunning) return <Indicator size={20} style={styles.spinner} />;
    return <IconButton icon={icon} size={20} color="textMuted" label={translate(label)} onPress={() => onPress(id)} />;
  }

  return (
    <StatusLine title={name} note={usage?.value === undefined ? undefined : usage.name}>
      {command('cloudDownload', AppStrings.EXPLORE_FEED_SYNC, onSyncPress, isSyncing)}
      {command('pencil', AppStrings.EXPLORE_EDIT_RSS_FEED, onEditPress)}
      {command('trash', AppStrings.EXPLORE_FEED_DELETE, onDeletePress, isDeleting)}
    </StatusLine>
  );
}

const styles = StyleSheet.create({ spinner: { width: TAP_TARGET } });
