import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AddMedia, Media, tileSize } from '@/features/composer-media';
import { getVersion, newPostChangeMediaOrder, newPostSetMediaRemove } from '@/features/composer-state';
import type { Provider, VersionMedia } from '@/foundation/records';
import { isUploading } from '@/foundation/rules/mediaItems';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { moved, ReorderStrip } from '@/kit/reorder';
import { BackgroundTile } from './BackgroundTile';
import { isVertical, pickFor, tilesOf } from './tiles';

/** A version's media in the order of the post. */
export function MediaListContainer({ provider, isDraft }: { provider: Provider; isDraft?: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const medias = useAppSelector(state => getVersion(state, provider).media) ?? [];
  const pick = useAppSelector(state => pickFor(provider, state.newPost));
  const isUpright = useAppSelector(state => isVertical(provider, getVersion(state, provider)));
  const background = useAppSelector(state => getVersion(state, provider).details?.text_format_preset_id);

  if (provider === 'facebook' && background) return <BackgroundTile presetId={background} />;
  if (medias.length === 0 && !pick && !isDraft) return null;

  const open = (item: VersionMedia) => {
    const media = medias.filter(other => !isUploading(other));
    const initialMediaIndex = media.findIndex(other => other === item);
    navigation.navigate('MediaCollectionScreen', { media, initialMediaIndex });
  };

  return (
    <ReorderStrip
      items={tilesOf(pick ? [...medias, { uploadInfo: pick }] : medias)}
      keyOf={({ key }) => key}
      nameOf={(_tile, index) => translate(AppStrings.NEW_POST_MEDIUM_NUMBER, { number: index + 1 })}
      canDrag={({ item }) => item.type === 'photo'}
      onMove={(from, to) => dispatch(newPostChangeMediaOrder(moved(medias, from, to)))}
      leading={isDraft && <AddMedia isVertical={isUpright} />}
      height={tileSize(isUpright).height}
      contentContainerStyle={styles.strip}
      renderItem={({ item }, index) => (
        <Media
          media={item}
          index={index}
          provider={provider}
          isVertical={isUpright}
          onMediaPress={() => open(item)}
          onMediaRemove={() => dispatch(newPostSetMediaRemove(item))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ strip: { paddingHorizontal: spacing.xl } });
