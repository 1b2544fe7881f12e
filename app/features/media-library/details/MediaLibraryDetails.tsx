import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { newPostUseMedia } from '@/features/composer-state';
import { maximumAllowedLabels } from '@/foundation/tables/limits';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  AddLabel,
  Button,
  CancelAndSave,
  FieldLabel,
  FormScreen,
  LabelledInput,
  LabelsList,
  navigate,
  NavigationHeaderButton,
  NavigationHeaderButtonsView,
  useColumn,
  useOverlay,
  type RouteProps,
} from '@/kit';
import { FullScreenVideo } from '@/kit/media';
import { MediaLibraryItem, ratioOf } from '../tile/MediaLibraryItem';
import { useMediaForm } from './useMediaForm';

/** The share of the screen's height at which the picture stops growing, so that the form begins in sight. */
const PICTURE_SHARE = 0.4;

export function MediaLibraryDetails({ route, navigation }: RouteProps<'MediaLibraryDetailsScreen'>) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const { height } = useColumn();
  const form = useMediaForm(route.params.media);
  const { media, labels, onFavoritePress } = form;
  const player = useOverlay();
  const labelDialog = useOverlay();
  const isVideo = media.type === 'video';

  useLayoutEffect(() => {
    const label = translate(media.favorite ? AppStrings.MEDIA_FAVORITE_REMOVE : AppStrings.MEDIA_FAVORITE_ADD);
    navigation.setOptions({
      headerRight: () => (
        <NavigationHeaderButtonsView position="right" label={label} onPress={onFavoritePress}>
          <NavigationHeaderButton icon="star" filled={media.favorite} tintColor={media.favorite ? 'link' : 'text'} />
        </NavigationHeaderButtonsView>
      ),
    });
  }, [navigation, translate, media.favorite, onFavoritePress]);

  function onUseImagePress() {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    dispatch(newPostUseMedia([media]));
    navigate('NewPostNavigation');
  }

  async function onSavePress() {
    if ((await form.save()) && navigation.isFocused()) navigation.goBack();
  }

  return (
    <FormScreen footer={<CancelAndSave onSave={onSavePress} onCancel={navigation.goBack} />}>
      <MediaLibraryItem
        media={media}
        fromDetails
        onPress={isVideo ? player.open : undefined}
        style={[styles.picture, { maxWidth: height * PICTURE_SHARE * ratioOf(media) }]}
      />
      <Button
        title={isVideo ? AppStrings.MEDIA_USE_VIDEO : AppStrings.MEDIA_USE_IMAGE}
        buttonType="tertiary"
        icon="send"
        onPress={onUseImagePress}
      />
      <LabelledInput
        multiline
        title={AppStrings.MEDIA_NAME}
        placeholder={AppStrings.MEDIA_ADD_NAME}
        value={form.name}
        onChangeText={form.setName}
      />
      <View>
        <FieldLabel text={translate(AppStrings.MEDIA_LABELS)} />
        <LabelsList
          labels={labels}
          canAdd
          onAddNewPress={labelDialog.open}
          onRemove={position => form.setLabels(labels.filter((_label, place) => place !== position))}
          style={sharedStyles.edgeToEdge}
          contentContainerStyle={styles.chipRow}
        />
      </View>
      <LabelledInput
        multiline
        title={AppStrings.MEDIA_CAPTION}
        placeholder={AppStrings.MEDIA_CAPTION_OR_ALT}
        value={form.caption}
        onChangeText={form.setCaption}
      />

      <AddLabel
        {...labelDialog.props}
        selectedLabels={labels}
        maximumAllowedLabels={maximumAllowedLabels.mediaLibrary}
        onCancel={labelDialog.hide}
        onSave={chosen => {
          form.setLabels(chosen);
          labelDialog.hide();
        }}
      />
      <FullScreenVideo url={media.path} visible={player.isVisible} onDismiss={player.hide} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', alignSelf: 'center' },
  chipRow: { paddingHorizontal: spacing.xl },
});
