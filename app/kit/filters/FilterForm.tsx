import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, type TextKey } from '@/i18n';
import type { PressHandler } from '../base/usePressLock';
import { Button } from '../buttons/Button';
import { ButtonRow } from '../buttons/ButtonRow';
import { FormScreen } from '../screen/FormScreen';

interface FilterFormProps {
  resetTitle: TextKey;
  /** "Apply" unless given. */
  applyTitle?: TextKey;
  onReset: PressHandler;
  onApply: PressHandler;
  canApply?: boolean;
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** The root of a filter screen: its `FoldingGroup`s scroll above Reset and Apply. */
export function FilterForm(props: FilterFormProps) {
  const { resetTitle, applyTitle = AppStrings.PLACEHOLDERS_APPLY, onReset, onApply, canApply = true } = props;

  return (
    <FormScreen
      scrollRef={props.scrollRef}
      style={styles.groups}
      footer={
        <ButtonRow>
          <Button buttonType="cancel" title={resetTitle} onPress={onReset} />
          <Button title={applyTitle} isDisabled={!canApply} onPress={onApply} />
        </ButtonRow>
      }
    >
      {props.children}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ groups: { paddingTop: spacing.sm, gap: spacing.xs } });
