import { useAppSelector } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { ActionSheet, lazyScreen, type ActionSheetProps } from '@/kit';
import { sourceName } from './sources';
import type { PanelProps } from './types';

const panels = {
  mediaLibrary: lazyScreen(() => import('../library/MediaLibraryPanel')),
  url: lazyScreen(() => import('../panels/AddMediaFromUrl')),
  kavoriAI: lazyScreen(() => import('../panels/AIMediaLibrary')),
  giphy: lazyScreen(() => import('../panels/gifs/GifSearch')),
  unsplash: lazyScreen(() => import('../panels/stock/UnsplashLibrary')),
};

export type PanelSource = keyof typeof panels;

const fetchingPanels: readonly PanelSource[] = ['url', 'kavoriAI', 'unsplash'];

interface Props extends Pick<PanelProps, 'onClose'> {
  source: PanelSource;
  layer: Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'>;
  picker: Omit<PanelProps, 'onClose'>;
}

export function PanelSheet({ source, layer, picker, onClose }: Props) {
  const { translate } = useTranslation();
  const isFetching = useAppSelector(({ mediaLibrary }) => Boolean(mediaLibrary.mediaFromUrlLoading));
  const mustStay = isFetching && fetchingPanels.includes(source);
  const Panel = panels[source];

  return (
    <ActionSheet
      {...layer}
      title={sourceName(source, translate)}
      height="85%"
      hasOwnScroll
      enableBackPress={!mustStay}
      swipeDirection={mustStay || source === 'mediaLibrary' ? null : undefined}
    >
      <Panel {...picker} onClose={onClose} />
    </ActionSheet>
  );
}
