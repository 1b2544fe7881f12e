import { useState, useSyncExternalStore } from 'react';
import { NO_CHOICE, openDialogs, type AlertButton, type Dialog } from '@/foundation/dialogs';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Button } from '../buttons/Button';
import { ButtonRow } from '../buttons/ButtonRow';
import { ActionItem } from '../options/ActionItem';
import { ActionSheet } from './ActionSheet';
import { PopUp } from './PopUp';

/** Draws what `alert`, `confirm` and `chooseOption` ask. */
export function Dialogs() {
  const dialogs = useSyncExternalStore(openDialogs.subscribe, openDialogs.get);
  return dialogs.map(dialog => <DialogView key={dialog.id} dialog={dialog} />);
}

function buttonTypeOf({ style = 'default' }: AlertButton, isLast: boolean) {
  if (style !== 'default') return style;
  return isLast ? 'primary' : 'cancel';
}

function DialogView({ dialog }: { dialog: Dialog }) {
  const { translate } = useTranslation();
  const [answer, setAnswer] = useState<number>();
  const layer = {
    title: dialog.title,
    isVisible: answer === undefined,
    onHidden: () => dialog.settle(answer ?? NO_CHOICE),
  };

  if (dialog.kind === 'options') {
    const cancel = () => setAnswer(NO_CHOICE);
    return (
      <ActionSheet
        {...layer}
        label={translate(AppStrings.PLACEHOLDERS_PLEASE_SELECT)}
        onHide={cancel}
        footer={<Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={cancel} />}
      >
        {dialog.options.map(({ text, icon }, index) => (
          <ActionItem key={index} title={text} directTranslation icon={icon} onPress={() => setAnswer(index)} />
        ))}
      </ActionSheet>
    );
  }

  const { buttons, message } = dialog;
  // Escape and the back button press this one. An alert with several buttons but no cancel button stays open.
  const cancelIndex = buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
  const controls = buttons.map((button, index) => (
    <Button
      key={index}
      title={button.text}
      noTranslation
      buttonType={buttonTypeOf(button, index === buttons.length - 1)}
      onPress={() => setAnswer(index)}
    />
  ));

  return (
    <PopUp
      {...layer}
      isAlert
      onBack={() => cancelIndex >= 0 && setAnswer(cancelIndex)}
      footer={buttons.length > 2 ? controls : <ButtonRow>{controls}</ButtonRow>}
    >
      {message ? (
        <Text variant="body" color="textMuted">
          {message}
        </Text>
      ) : null}
    </PopUp>
  );
}
