import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getSelectedAccountsSelector, updateAllSelected } from '@/features/composer-state';
import { checkIfAllSelected } from '@/foundation/rules/accounts';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, CheckboxWithText } from '@/kit';
import { clearAll, selectAll } from './selection';

/** Both work on all accounts, also on those that the search hides. */
export function SocialAccountSelectionActions() {
  const dispatch = useAppDispatch();
  const isComplete = useAppSelector(state => checkIfAllSelected(getSelectedAccountsSelector(state)));
  const allSelected = useAppSelector(state => state.newPost.allSelected);
  useLayoutEffect(() => void dispatch(updateAllSelected(isComplete)), [dispatch, isComplete]);

  return (
    <View style={styles.row}>
      <View style={styles.selectAll}>
        <CheckboxWithText
          text={AppStrings.NEW_POST_SELECT_ALL}
          checked={allSelected}
          onPress={() => dispatch(selectAll())}
        />
      </View>
      <Button buttonType="cancel" title={AppStrings.NEW_POST_CLEAR_ALL} onPress={() => dispatch(clearAll())} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: spacing.xl, paddingRight: spacing.xs, flexDirection: 'row', alignItems: 'center' },
  selectAll: { flex: 1 },
});
