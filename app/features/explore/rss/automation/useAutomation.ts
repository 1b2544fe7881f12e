import { useEffect, useReducer, useRef, useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { failed, isUnanswered, succeeded, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { getAutoScheduleOptions } from '@/features/composer-state';
import { showError, showSuccess } from '@/foundation/banners';
import type { RssFeed } from '@/foundation/records';
import { readUnit } from '@/foundation/rules/amounts';
import { sameId } from '@/foundation/rules/ids';
import { onLatest } from '@/foundation/rules/onLatest';
import type { RouteProps } from '@/kit';
import { editRSSFeed, getRSSFeeds } from '../../actions/rss';
import { rssFiltersFor } from '../filterChoice';
import { accountsToSend, changeTargets, divideAccounts } from './targets';

// These are always English, on purpose.
const LABELS_FAILED = 'An error occurred when attempting to get your timeslots.';
const UPDATED = 'Updated RSS Feed.';
const filterNames = { allFeeds: 'All RSS Feeds', all: 'All', used: 'Used', unused: 'Unused' };

const settingsOf = ({ post_as_photo, title_as_caption, description_as_caption, delay }: RssFeed) => ({
  post_as_photo: Boolean(post_as_photo),
  title_as_caption: Boolean(title_as_caption),
  description_as_caption: Boolean(description_as_caption),
  hasDelay: delay?.duration > 0,
  duration: delay?.duration ?? 0,
  unit: readUnit(delay?.unit),
});

export type Settings = ReturnType<typeof settingsOf>;

const fieldsOf = ({ hasDelay, duration, unit, ...flags }: Settings) => ({
  ...flags,
  delay: { duration: hasDelay ? duration : 0, unit },
});

/** Fills in each setting that the service leaves out, with what the form would send for it. */
const completed = (feed: RssFeed): RssFeed => ({
  ...feed,
  ...fieldsOf(settingsOf(feed)),
  accounts: feed.accounts?.map(({ label = '', ...account }) => ({ ...account, label })),
});

export function useAutomation({ route: { params }, navigation }: RouteProps<'EditRssScreen'>) {
  const { rssFeed, editMode, onFiltersChange, shown = rssFeed } = params;
  const { isCurrent, send } = useFormWorkspace({ workspaceId: params.workspaceId });
  const ownAccounts = useAppSelector(state => state.accounts.accounts);
  const [targets, tell] = useReducer(changeTargets, rssFeed, feed =>
    divideAccounts(feed, isCurrent ? ownAccounts : []),
  );
  const [settings, setSettings] = useState(() => settingsOf(rssFeed));
  const { accounts, awaitsSchedules } = targets;
  const isUnsure = useRef(false);

  useEffect(() => {
    if (!awaitsSchedules) return;
    let isWanted = true;
    void send(getAutoScheduleOptions(accounts)).then(result => {
      if (!isWanted) return;
      if (failed(result)) showError(LABELS_FAILED);
      tell(succeeded(result) ? { type: 'schedules', schedules: result.payload.data } : { type: 'noSchedules' });
    });
    return () => {
      isWanted = false;
    };
  }, [send, accounts, awaitsSchedules]);

  async function apply() {
    const present = await send(getRSSFeeds());
    if (!wentThrough(present)) return;
    const feeds = present.payload.data;
    const latest = feeds.find(({ id }) => sameId(id, rssFeed.id)) ?? shown;
    const edited = { ...rssFeed, ...fieldsOf(settings), action: targets.action, accounts: accountsToSend(targets) };
    const merged = isUnsure.current ? edited : onLatest(completed(shown), edited, completed(latest));
    const result = await send(editRSSFeed(rssFeed.id, merged));
    // The service may have it. Sent as a whole next time, the form can also take a change back.
    isUnsure.current = failed(result) && isUnanswered(result.payload);
    if (!wentThrough(result)) return;

    const saved = result.payload.data;
    const renewed = feeds.map(feed => (sameId(feed.id, saved.id) ? saved : feed));
    onFiltersChange(rssFiltersFor(renewed, filterNames, saved.id));
    showSuccess(UPDATED);
    // In an edit, the form with the feed's name lies under this screen, and closes too.
    if (navigation.isFocused()) navigation.pop(editMode ? 2 : 1);
  }

  const change = (changes: Partial<Settings>) => setSettings(held => ({ ...held, ...changes }));

  return { targets, tell, settings, change, apply };
}
