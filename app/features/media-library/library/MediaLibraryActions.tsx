import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { onBackButton } from '@/device/backButton';
import { newPostUseMedia } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { checkIfSelectedMediasAreTheSameType } from '@/foundation/rules/mediaChoice';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, IconButton, LiveText, navigate } from '@/kit';
import { mediaLibraryRemoveAllSelections } from '../actions';
import { FilterButton } from './FilterButton';
import { deleteSelected, toggleFavorites } from './selection';
import type { LibraryProps } from './types';

/** The selection bar. */
export function MediaLibraryActions({ picker, onFilterPress }: LibraryProps) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ mediaLibrary }) => mediaLibrary.selectedMedias);
  const areFavorites = selected.every(({ favorite }) => favorite);
  const hasItems = selected.length > 0;
  // A picker's sheet takes the back button itself.
  const takesBack = useIsFocused() && !picker;

  useEffect(() => {
    if (!takesBack) return undefined;
    return onBackButton(() => Boolean(dispatch(mediaLibraryRemoveAllSelections())));
  }, [takesBack, dispatch]);

  async function addToPost() {
    if (!checkIfSelectedMediasAreTheSameType(selected)) {
      return showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));
    }
    // First, because the picker and its sheet disappear once the post has no room for more.
    if (picker) await picker.onClose();
    dispatch(newPostUseMedia(selected));
    dispatch(mediaLibraryRemoveAllSelections());
    if (!picker) navigate('NewPostNavigation');
  }

  return (
    <View style={styles.bar}>
      <IconButton
        icon="x"
        label={translate(AppStrings.PLACEHOLDERS_CANCEL)}
        onPress={() => dispatch(mediaLibraryRemoveAllSelections())}
      />
      <LiveText variant="h2" role="status" numberOfLines={2} style={styles.count}>
        {translate(AppStrings.MEDIA_SELECTED_MEDIA, { media: selected.length })}
      </LiveText>
      {hasItems && picker && (
        <Button small buttonType="primary" title={AppStrings.MEDIA_USE_MEDIA} onPress={addToPost} />
      )}
      {hasItems && !picker && (
        <>
          <IconButton icon="send" color="link" label={translate(AppStrings.MEDIA_USE_MEDIA)} onPress={addToPost} />
          <IconButton
            icon="star"
            filled={areFavorites}
            label={translate(areFavorites ? AppStrings.MEDIA_FAVORITE_REMOVE : AppStrings.MEDIA_FAVORITE_ADD)}
            onPress={() => dispatch(toggleFavorites(selected))}
          />
          <IconButton
            icon="trash"
            label={translate(AppStrings.PLACEHOLDERS_DELETE)}
            onPress={() => dispatch(deleteSelected(selected))}
          />
        </>
      )}
      {picker && <FilterButton onPress={onFilterPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the search field with its border, so that the grid stays under the finger.
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: TAP_TARGET + 2,
    paddingHorizontal: spacing.sm,
  },
  count: { flex: 1 },
});
