import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { firstError, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { showError, showSuccess } from '@/foundation/banners';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import type { RouteProps } from '@/kit';
import { addRSSFeed } from '../../actions/rss';
import { useWords } from '../../words/useWords';
import { fixedNamesIn, rssFiltersFor } from '../filterChoice';

export const MOST_KEYWORDS = 20;

const isNewKeyword = (word: string, words: string[]) =>
  words.length < MOST_KEYWORDS && !words.some(held => held.toLowerCase() === word.toLowerCase());

export function useFeedForm({ route: { params }, navigation }: RouteProps<'AddRssScreen'>) {
  const { editMode, rssFeed: editedId, onFiltersChange } = params;
  const { workspaceId, isCurrent, send } = useFormWorkspace({ isNew: !editMode });
  const feeds = useAppSelector(state => state.explore.rssFeeds);
  // The feed as the fields show it: a later load may bring changes by others.
  const [edited] = useState(() => (editMode ? feeds?.find(({ id }) => sameId(id, editedId)) : undefined));
  const [name, setName] = useState(edited?.name ?? '');
  const [url, setUrl] = useState(edited?.url ?? '');
  const include = useWords(edited?.include_keywords, isNewKeyword);
  const exclude = useWords(edited?.exclude_keywords, isNewKeyword);

  async function submit() {
    const [include_keywords, exclude_keywords] = [include.takeIn(), exclude.takeIn()];
    if (edited) {
      // The automation's Apply saves both screens in one request.
      const rssFeed = { ...edited, name, include_keywords, exclude_keywords };
      const edit = { rssFeed, shown: edited, editMode: true, workspaceId, onFiltersChange };
      return navigation.navigate('EditRssScreen', edit);
    }

    const result = await send(addRSSFeed(name.trim(), url.trim(), include_keywords, exclude_keywords));
    if (!wentThrough(result)) return;
    const rssFeed = result.payload.payload?.[0];
    if (!rssFeed) return showError(firstError(result));
    showSuccess(translate(AppStrings.EXPLORE_ADDED_RSS_FEED));
    // The automation's screen needs the accounts of the feed's workspace.
    if (!isCurrent) return navigation.isFocused() && navigation.goBack();
    onFiltersChange(rssFiltersFor([...(feeds ?? []), rssFeed], fixedNamesIn(translate), rssFeed.id));
    if (navigation.isFocused())
      navigation.replace('EditRssScreen', { rssFeed, editMode: false, workspaceId, onFiltersChange });
  }

  return { isEdit: edited !== undefined, name, setName, url, setUrl, include, exclude, submit };
}
