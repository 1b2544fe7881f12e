import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { TabView } from '@/kit/pager';
import { mediaLibrarySources } from './filterOptions';
import { LibraryBar } from './LibraryBar';
import { MediaLibraryList } from './MediaLibraryList';
import type { LibraryProps } from './types';
import { useMediaLabels } from './useMediaLabels';

/** The sources as tabs, with the bar that acts on all of them: in the Media tab, or in a picker's sheet. */
export function MediaLibrary({ picker, onFilterPress }: LibraryProps) {
  const { translate } = useTranslation();
  const [index, setIndex] = useState(0);
  const workspaceId = useAppSelector(({ auth }) => String(auth.workspaceId));
  // The Media tab and a picker share one slice. Without it, a library draws nothing, and so starts afresh afterwards.
  const hasSlice = useAppSelector(({ mediaLibrary }) => Boolean(mediaLibrary.isPickerOpen) === Boolean(picker));
  const labelsLoad = useMediaLabels();

  if (!hasSlice) return null;

  const routes = mediaLibrarySources.map(({ title, sourceKey }, place) => ({
    key: String(sourceKey),
    source: sourceKey,
    keepsCase: true,
    title: translate(title) || `Tab ${place}`,
  }));

  return (
    <TabView
      key={workspaceId}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      header={<LibraryBar picker={picker} onFilterPress={onFilterPress} />}
      renderScene={({ route }) => <MediaLibraryList source={route.source} picker={picker} labelsLoad={labelsLoad} />}
    />
  );
}
