import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showError } from '@/foundation/banners';
import { Icon } from '@/foundation/icons';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator, Text, Touchable } from '@/kit';
import * as actions from '../actions';
import { FilePicker } from '../picker/FilePicker';
import { isNarrowed } from './filters';

const MOST_FILES = 10;

/** `searchText` is what the search field holds. The store learns it only after a pause. */
export function AddMediaButton({ searchText }: { searchText: string }) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isRefusing = useAppSelector(({ mediaLibrary }) => isNarrowed({ ...mediaLibrary, searchText }));
  const isFetching = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaFromUrlLoading);
  const label = translate(AppStrings.MEDIA_ADD_MEDIA);

  const chip = (
    <View style={styles.chip}>
      {isFetching ? (
        <Indicator size={18} color="link" />
      ) : (
        <Icon name="plus" size={18} color="link" strokeWidth={2.4} />
      )}
      <Text variant="tags" color="link" numberOfLines={2} style={styles.text}>
        {label}
      </Text>
    </View>
  );

  if (isRefusing) {
    const refuse = () => showError(translate(AppStrings.MEDIA_CANNOT_UPLOAD_WHILE_FILTERING));
    return (
      <Touchable aria-label={label} onPress={refuse} style={styles.area}>
        {chip}
      </Touchable>
    );
  }

  return (
    <FilePicker
      label={label}
      style={styles.area}
      actions={filePickerActions.mediaLibrary}
      mediaTypes={['photo', 'video', 'gif']}
      selectionLimit={MOST_FILES}
      owner="mediaLibrary"
      onStart={upload => dispatch(actions.mediaLibraryUploadMediaStart(upload))}
      onProgress={(progress, upload) => dispatch(actions.mediaLibrarySetMediaProgress(progress, upload))}
      onResponse={(response, upload) => dispatch(actions.mediaLibrarySetMediaUpload(response, upload))}
      onError={(_error, upload) => dispatch(actions.mediaLibrarySetMediaUploadError(upload))}
      onUseMedias={media => dispatch(actions.addMediaInLibrary([...media].reverse()))}
    >
      {chip}
    </FilePicker>
  );
}

const useStyles = themedStyles(colors => ({
  area: { maxWidth: '50%', borderRadius: radii.md },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: TAP_TARGET,
    paddingHorizontal: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: colors.primarySoft,
  },
  text: { flexShrink: 1 },
}));
