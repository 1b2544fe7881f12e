import { useAppDispatch } from '@/core/hooks';
import { getSignatures, newPostAddSignature, takesSignature } from '@/features/composer-state';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings } from '@/i18n';
import { LeftOutAccounts } from '../fields/AccountStrips';
import { AfterLoading } from '../fields/AfterLoading';
import { OptionSheet, SheetForm, type FormProps, type SheetProps } from '../fields/OptionSheet';
import { useAccountChoices } from '../fields/useAccountChoices';
import { useAccountsFor } from '../fields/useAccountsFor';
import { useLoadedList } from '../fields/useLoadedList';
import { SignaturesItem } from './SignaturesItem';

/** The sheet that chooses the signature of each account. The service puts it under the text. */
export function Signatures(sheet: SheetProps) {
  return (
    <OptionSheet {...sheet} title={AppStrings.NEW_POST_SIGNATURE_SELECTION}>
      <SignaturesForm onClose={sheet.onHide} />
    </OptionSheet>
  );
}

function SignaturesForm({ onClose }: FormProps) {
  const dispatch = useAppDispatch();
  const { accounts, eligible, others } = useAccountsFor(takesSignature);
  const loaded = useLoadedList(() => dispatch(getSignatures(eligible.map(({ id }) => id))));
  const { withChoices, choose } = useAccountChoices();

  const onContinuePress = () => {
    dispatch(newPostAddSignature(accounts.map(withChoices)));
    onClose();
  };

  return (
    <SheetForm onSave={onContinuePress} onCancel={onClose}>
      <AfterLoading worksWithout loaded={loaded} count={eligible.length}>
        {eligible.map(account => (
          <SignaturesItem
            key={account.id}
            account={withChoices(account)}
            hasFailed={!loaded.list}
            signatures={loaded.list?.find(({ account_id }) => sameId(account_id, account.id))?.signatures}
            onSignatureSelected={selectedSignature => choose(account, { selectedSignature })}
          />
        ))}
      </AfterLoading>
      <LeftOutAccounts notice={AppStrings.NEW_POST_SIGNATURE_NON_ELIGIBLE} accounts={others} />
    </SheetForm>
  );
}
