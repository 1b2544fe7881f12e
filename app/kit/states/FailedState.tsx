import { AppStrings } from '@/i18n';
import type { PressHandler } from '../base/usePressLock';
import { Button } from '../buttons/Button';
import { Message } from './Message';

interface Props {
  /** From `firstError`. Without one nothing has gone wrong: the call was dropped, and only the button shows. */
  message: string | undefined;
  onRetry: PressHandler;
  /** Without the icon: below a list or in a card. */
  compact?: boolean;
}

/** Stands in for what could not be loaded. */
export function FailedState({ message, onRetry, compact }: Props) {
  return (
    <Message icon={message && !compact ? 'circleAlert' : undefined} tone="error" text={message} compact={compact}>
      <Button
        buttonType="tertiary"
        small={compact}
        icon="refreshCw"
        title={message ? AppStrings.APP_TRY_AGAIN : AppStrings.APP_RELOAD}
        onPress={onRetry}
      />
    </Message>
  );
}
