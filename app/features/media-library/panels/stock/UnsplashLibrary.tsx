import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { CancelAndSave, ContextMenuList, Dropdown, Searchbar } from '@/kit';
import type { PanelProps } from '../../picker/types';
import { MediaGrid } from '../../tile/MediaGrid';
import { MediaLibraryItem } from '../../tile/MediaLibraryItem';
import { PanelLayout } from '../PanelLayout';
import { orientations, searchColors, type StockPhotoFilter } from '../stockPhotoFilters';
import { useChoice } from '../useChoice';
import { fetchMedia, useHandOn } from '../useHandOn';
import { downloadOf, type StockPhoto } from './unsplash';
import { usePhotoSearch } from './usePhotoSearch';

export function UnsplashLibrary(panel: PanelProps) {
  const { translate } = useTranslation();
  const isFetching = useAppSelector(({ mediaLibrary }) => Boolean(mediaLibrary.mediaFromUrlLoading));
  const handOn = useHandOn(panel);
  const choice = useChoice<StockPhoto>();
  const { text, setText, filters, changeFilters, photos, paging } = usePhotoSearch();
  const isLoading = paging.loading === 'first';

  const onAddImages = () => handOn(fetchMedia(choice.items.map(downloadOf), panel.owner));

  const filterMenu = (name: keyof typeof filters, label: TextKey, entries: readonly StockPhotoFilter[]) => (
    <Dropdown
      label={translate(label)}
      value={filters[name].name}
      mode="outlined"
      style={sharedStyles.fill}
      dropdown={
        <ContextMenuList
          items={entries}
          isTall
          renderItem={entry => translate(entry.name)}
          isSelected={entry => entry === filters[name]}
          onSelect={entry => {
            choice.clear();
            changeFilters({ [name]: entry });
          }}
        />
      }
    />
  );

  return (
    <PanelLayout
      header={
        <>
          <Searchbar
            placeholder={AppStrings.NEW_POST_SEARCH_UNSPLASH}
            value={text}
            onChangeText={typed => {
              choice.clear();
              setText(typed);
            }}
          />
          {text !== '' && (
            <View style={styles.filters}>
              {filterMenu('orientation', AppStrings.MEDIA_ORIENTATION, orientations)}
              {filterMenu('color', AppStrings.APP_COLOR, searchColors)}
            </View>
          )}
        </>
      }
      footer={
        <CancelAndSave
          saveTitle={AppStrings.MEDIA_USE_MEDIA}
          canSave={choice.items.length > 0}
          canCancel={!isLoading && !isFetching}
          onSave={onAddImages}
          onCancel={panel.onClose}
        />
      }
    >
      <MediaGrid
        items={photos}
        paging={paging}
        keyOf={({ id }) => id}
        empty={AppStrings.NEW_POST_NO_MEDIA_TO_DISPLAY}
        renderItem={photo => (
          <MediaLibraryItem
            media={photo}
            label={photo.name ?? photo.caption.split('\n')[0]}
            isSelecting
            selected={choice.has(photo)}
            onPress={() => choice.toggle(photo)}
          />
        )}
      />
    </PanelLayout>
  );
}

const styles = StyleSheet.create({ filters: { flexDirection: 'row', gap: spacing.sm } });
