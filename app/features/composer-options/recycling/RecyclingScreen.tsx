import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { CancelAndSave, FormScreen, type RouteProps } from '@/kit';
import { TimeslotAccounts } from '../timeslots/TimeslotAccounts';
import { useTimeslotLabels } from '../timeslots/useTimeslotLabels';
import { firstForm, recyclingOf } from './recyclingForm';
import { RecyclingOptions } from './RecyclingOptions';

/** The rule of a post that returns in its account's timeslots. Hands it to `onScheduleRecycling` and sends nothing. */
export function RecyclingScreen({ navigation, route }: RouteProps<'RecyclingScreen'>) {
  const { recycling: saved, editMode, onScheduleRecycling } = route.params;
  const selectedAccounts = useAppSelector(state => state.newPost.selectedAccounts);
  const savedAccounts = saved && (saved.account ? [saved.account] : []);
  const choice = useTimeslotLabels(savedAccounts ?? selectedAccounts, saved?.details.label);
  const [form, setForm] = useState(() => firstForm(saved?.details));

  const onRecyclePress = () => {
    const accounts = choice.labelled.map(({ account, labels, label }) => ({
      ...account,
      labels,
      labelsToSend: [label],
    }));
    onScheduleRecycling({ accounts, recycling: recyclingOf(form, saved?.details) });
    navigation.goBack();
  };

  return (
    <FormScreen
      footer={
        <CancelAndSave
          saveTitle={editMode ? AppStrings.PLACEHOLDERS_SAVE : AppStrings.NEW_POST_RECYCLE}
          canSave={choice.labelled.length > 0}
          onSave={onRecyclePress}
          onCancel={navigation.goBack}
        />
      }
    >
      <TimeslotAccounts
        choice={choice}
        description={AppStrings.NEW_POST_KAVORI_WILL_RECYCLE_THIS_POST}
        notice={AppStrings.NEW_POST_NO_POSTING_SCHEDULE}
      >
        <RecyclingOptions form={form} change={changes => setForm({ ...form, ...changes })} />
      </TimeslotAccounts>
    </FormScreen>
  );
}
