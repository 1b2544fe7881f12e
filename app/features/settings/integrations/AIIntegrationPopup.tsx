import { useState } from 'react';
import { updateProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { outsidePages } from '@/foundation/config';
import { AppStrings, LocalizedText } from '@/i18n';
import { CancelAndSave, openLink, Text, TextInput } from '@/kit';

/** The content of the pop-up that asks for the key. `onCancel` also closes it once the key is taken. */
export function AIIntegrationPopup({ onCancel }: { onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const isSaving = useAppSelector(state => state.users.updateUserInformationLoading);
  const [key, setKey] = useState('');

  async function connect() {
    const result = await dispatch(updateProfile({ open_ai_key: key }));
    if (wentThrough(result)) onCancel();
  }

  return (
    <>
      <Text color="textMuted">
        <LocalizedText
          textKey={AppStrings.INTEGRATIONS_ENTER_KEY_THAT_YOU_CAN_FIND_HERE}
          components={{ contact: <Text variant="tags" color="link" onPress={() => openLink(outsidePages.aiKey)} /> }}
        />
      </Text>
      <TextInput
        placeholder={AppStrings.INTEGRATIONS_OPEN_AI_API_KEY}
        value={key}
        onChangeText={setKey}
        secureTextEntry
        autoCapitalize="none"
      />
      <CancelAndSave
        saveTitle={AppStrings.PLACEHOLDERS_CONNECT}
        canSave={key !== ''}
        canCancel={!isSaving}
        isLoading={isSaving}
        onSave={connect}
        onCancel={onCancel}
      />
    </>
  );
}
