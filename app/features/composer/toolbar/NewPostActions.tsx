import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { NewPostAccessories } from '@/features/composer-media';
import { flushEditors } from '@/features/text-editor';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, IconButton } from '@/kit';
import { isValidFor } from '../submission/checks';
import { NextButton } from '../submission/NextButton';
import { SaveButton } from '../submission/SaveButton';
import { OptionsRow } from './OptionsRow';
import { useDelayBetweenAccounts } from './useDelayBetweenAccounts';

/** The bottom of the composer, which stays above the keyboard. */
export function NewPostActions() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const editMode = useAppSelector(state => state.newPost.editMode);
  useDelayBetweenAccounts();

  const preview = () => {
    flushEditors();
    if (dispatch(isValidFor('schedule'))) navigation.navigate('PostPreviewScreen', { editMode: false });
  };

  return (
    <View>
      <Divider />
      <NewPostAccessories />
      <View style={styles.row}>
        <OptionsRow />
        <IconButton icon="eye" isTinted label={translate(AppStrings.NAVIGATION_POST_PREVIEW)} onPress={preview} />
        {editMode ? <SaveButton /> : <NextButton />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: spacing.md,
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    flexDirection: 'row',
    gap: spacing.sm,
  },
});
