import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showError } from '@/foundation/banners';
import type { PostType } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, Button, ButtonRow, CheckboxWithText, SectionHead, type ActionSheetProps } from '@/kit';
import { mediaLibrarySaveFilters } from '../actions';
import { defaultMediaLibraryFilters } from './filterOptions';
import { cutToKinds, withOptionPressed, type Filters } from './filters';

interface Props extends Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'> {
  /** In a picker: the kinds that its caller takes. */
  mediaTypes?: readonly PostType[];
}

/** The filter sheet. It works on a copy, which only "Save" stores. */
export function MediaLibraryFilters({ mediaTypes, ...layer }: Props) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryFilters);
  const [edited, setEdited] = useState<Filters>();
  if (edited && !layer.isVisible) setEdited(undefined);
  const filters = edited ?? cutToKinds(stored, mediaTypes);

  function save() {
    if (!filters.every(({ options }) => options.some(({ selected }) => selected))) {
      return showError(translate(AppStrings.MEDIA_CHOOSE_ONE_FILTER));
    }
    layer.onHide();
    dispatch(mediaLibrarySaveFilters(filters));
  }

  return (
    <ActionSheet
      {...layer}
      title={translate(AppStrings.MEDIA_MEDIA_FILTERS)}
      height="75%"
      style={styles.groups}
      footer={
        <ButtonRow>
          <Button
            title={AppStrings.PLACEHOLDERS_RESET_FILTERS}
            buttonType="cancel"
            onPress={() => setEdited(cutToKinds(defaultMediaLibraryFilters, mediaTypes))}
          />
          <Button title={AppStrings.PLACEHOLDERS_SAVE} onPress={save} />
        </ButtonRow>
      }
    >
      {filters.map(group => (
        <View key={group.filterTypeKey} role="group" aria-label={translate(group.name)}>
          <SectionHead small title={group.name} style={styles.heading} />
          {group.options.map(option => (
            <CheckboxWithText
              key={option.name}
              text={option.name}
              checked={option.selected}
              onPress={() => setEdited(withOptionPressed(filters, option))}
            />
          ))}
        </View>
      ))}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  groups: { paddingHorizontal: spacing.xl, gap: spacing.lg },
  heading: { paddingVertical: spacing.sm },
});
