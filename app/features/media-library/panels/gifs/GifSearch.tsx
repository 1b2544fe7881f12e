import { Keyboard } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { Searchbar, Text, useSearch } from '@/kit';
import { usePages } from '@/kit/list';
import { checkPicks } from '../../picker/checkPicks';
import type { PanelProps } from '../../picker/types';
import { MediaGrid } from '../../tile/MediaGrid';
import { MediaLibraryItem } from '../../tile/MediaLibraryItem';
import { PanelLayout } from '../PanelLayout';
import { fetchMedia, useHandOn } from '../useHandOn';
import { loadGifs, type Gif } from './giphy';

/** The service allows few calls an hour, so not one for each key. */
const SEARCH_DELAY = 500;

/** The service's terms ask for these words. */
const attribution = 'Powered by GIPHY';

const keyOf = ({ id }: Gif) => id;

export function GifSearch(panel: PanelProps) {
  const dispatch = useAppDispatch();
  const handOn = useHandOn(panel);
  const search = useSearch({ delay: SEARCH_DELAY });
  const term = search.term.trim();
  const { items, paging } = usePages({ query: term, keyOf, load: page => loadGifs(term, page) });

  async function handleGifSelection({ media }: Gif) {
    Keyboard.dismiss();
    await panel.onClose();
    if (panel.owner === 'mediaLibrary') await handOn(fetchMedia([media], panel.owner));
    else if (dispatch(checkPicks([media], panel.owner))) panel.onUseMedias?.([media]);
  }

  return (
    <PanelLayout
      header={
        <>
          <Searchbar
            placeholder={AppStrings.MEDIA_SEARCH_GIFS}
            value={search.text}
            onChangeText={search.setText}
            loading={search.isSearching}
          />
          <Text variant="info" color="textMuted" align="right">
            {attribution}
          </Text>
        </>
      }
    >
      <MediaGrid
        columns={2}
        items={items}
        paging={paging}
        keyOf={keyOf}
        empty={AppStrings.MEDIA_NO_GIFS_FOUND}
        renderItem={gif => (
          <MediaLibraryItem media={gif.media} label={gif.title} onPress={() => handleGifSelection(gif)} />
        )}
      />
    </PanelLayout>
  );
}
