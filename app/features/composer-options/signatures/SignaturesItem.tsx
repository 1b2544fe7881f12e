import { useState } from 'react';
import type { AccountSignatures, Id, SelectedAccount } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, IconButton, Text } from '@/kit';
import { AccountRow } from '../fields/AccountRow';
import { ChoiceField } from '../fields/ChoiceField';

interface Props {
  account: SelectedAccount;
  signatures: AccountSignatures['signatures'] | undefined;
  hasFailed: boolean;
  onSignatureSelected: (id: Id | undefined) => void;
}

export function SignaturesItem({ account, signatures, hasFailed, onSignatureSelected }: Props) {
  const { translate } = useTranslation();
  const [showsPreview, setShowsPreview] = useState(false);
  const chosen = signatures?.find(({ id }) => sameId(id, account.selectedSignature));

  const handleSelection = (id: Id | undefined) => {
    if (id === undefined) setShowsPreview(false);
    onSignatureSelected(id);
  };

  return (
    <AccountRow account={account}>
      <ChoiceField
        placeholder={AppStrings.NEW_POST_SELECT_SIGNATURE}
        none={AppStrings.NEW_POST_NO_SIGNATURE}
        hasFailed={hasFailed}
        choices={signatures?.map(({ id, label }) => ({ id, name: label }))}
        chosenId={account.selectedSignature}
        onChoose={handleSelection}
        action={
          chosen && (
            <IconButton
              icon="eye"
              size={20}
              color={showsPreview ? 'link' : 'textMuted'}
              label={translate(AppStrings.NEW_POST_SHOW_SIGNATURE)}
              aria-expanded={showsPreview}
              onPress={() => setShowsPreview(!showsPreview)}
            />
          )
        }
      />
      {showsPreview && chosen && (
        <Card kind="quiet">
          <Text>{chosen.text}</Text>
        </Card>
      )}
    </AccountRow>
  );
}
