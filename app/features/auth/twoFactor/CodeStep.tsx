import { useState } from 'react';
import { AppStrings, type TextKey } from '@/i18n';
import { Button, ButtonRow, CheckboxWithText, usePressLock } from '@/kit';
import { Heading } from '../Heading';
import { CodeBoxes, isWholeCode } from './CodeBoxes';

interface Props {
  text: TextKey;
  buttonTitle: TextKey;
  onConfirm: (code: string, rememberDevice: boolean) => Promise<void>;
  onBack?: () => void;
}

/** Asks for the authenticator's code, and whether to ask again on this device. */
export function CodeStep({ text, buttonTitle, onConfirm, onBack }: Props) {
  const [code, setCode] = useState('');
  const [rememberDevice, setRememberDevice] = useState(false);
  const confirm = usePressLock(() => isWholeCode(code) && onConfirm(code, rememberDevice));

  return (
    <>
      <Heading icon="shieldCheck" text={text} />
      <CodeBoxes code={code} onChange={setCode} onSubmit={confirm.press} autoFocus />
      <CheckboxWithText
        text={AppStrings.AUTHENTICATION_DONT_ASK_AGAIN}
        checked={rememberDevice}
        onPress={() => setRememberDevice(!rememberDevice)}
      />
      <ButtonRow>
        {onBack && (
          <Button
            buttonType="cancel"
            title={AppStrings.PLACEHOLDERS_BACK}
            isDisabled={confirm.isLocked}
            onPress={onBack}
          />
        )}
        <Button
          title={buttonTitle}
          isDisabled={!isWholeCode(code)}
          isLoading={confirm.isLocked}
          onPress={confirm.press}
        />
      </ButtonRow>
    </>
  );
}
