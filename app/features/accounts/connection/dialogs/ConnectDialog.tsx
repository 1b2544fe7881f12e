import { useState, type ReactNode } from 'react';
import { callOffAuthorization } from '@/core/actions/accounts';
import { useAppDispatch } from '@/core/hooks';
import { AppStrings, type TextKey } from '@/i18n';
import { CancelAndSave, PopUp } from '@/kit';
import type { DialogProps } from './useDialog';

interface Props extends Pick<DialogProps, 'onClosed'> {
  /** Translated. */
  title: string;
  confirmTitle?: TextKey;
  canConfirm?: boolean;
  /** A request is still running that was sent before the dialog was last closed. */
  isBusy?: boolean;
  /** True closes the dialog. Otherwise it stays, with all that was entered. */
  onConfirm: () => boolean | Promise<boolean>;
  children: ReactNode;
}

/** The frame of every connect dialog. It opens when it is mounted: show it through `useDialog`. */
export function ConnectDialog(props: Props) {
  const { title, confirmTitle = AppStrings.PLACEHOLDERS_CONFIRM, canConfirm = true, isBusy, onConfirm } = props;
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(true);

  const cancel = () => {
    dispatch(callOffAuthorization());
    setIsVisible(false);
  };

  const confirm = async () => {
    if (await onConfirm()) setIsVisible(false);
  };

  return (
    <PopUp
      isVisible={isVisible}
      onHidden={props.onClosed}
      title={title}
      footer={
        <CancelAndSave
          saveTitle={confirmTitle}
          canSave={canConfirm}
          isLoading={isBusy}
          onSave={confirm}
          onCancel={cancel}
        />
      }
    >
      {props.children}
    </PopUp>
  );
}
