import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/hooks';
import type { Result } from '@/core/request';
import { CancelAndSave, FormScreen } from '@/kit';
import { reportChange } from '../reportChange';

interface Props {
  /** Absent while there is nothing to save. Its promise gives nothing if no request was sent. */
  save: (() => Promise<Result>) | undefined;
  /** The banner after a success, translated. */
  success: string;
  /** Also true for a save that was started on an earlier visit. */
  isSaving: boolean | undefined;
  children: ReactNode;
}

/** A screen that keeps its changes until "Save". After a success it goes back; after a refusal it stays as it is. */
export function SettingsForm({ save, success, isSaving, children }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const onSavePress = async () => {
    if (dispatch(reportChange(await save?.(), success)) && navigation.isFocused()) navigation.goBack();
  };

  return (
    <FormScreen
      footer={
        <CancelAndSave
          canSave={save !== undefined}
          isLoading={isSaving}
          onSave={onSavePress}
          onCancel={navigation.goBack}
        />
      }
    >
      {children}
    </FormScreen>
  );
}
