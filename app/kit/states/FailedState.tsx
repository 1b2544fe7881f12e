import { AppStrings } from '@/i18n';
import type { PressHandler } from '../base/usePressLock';
import { Button } from '../buttons/Button';
import { Message } from './Message';
import { useRetryOnline } from './useRetryOnline';

interface Props {
  /** From `firstError`. Without one nothing has gone wrong: the call was dropped, and only the button shows. */
  message: string | undefined;
  /** Also called when the connection is back. */
  onRetry: PressHandler;
  /** What has failed changes something or costs something: only the user tries it again. */
  isChange?: boolean;
  /** Without the icon: below a list or in a card. */
  compact?: boolean;
}

/** Stands in for what could not be loaded. */
export function FailedState({ message, onRetry, isChange, compact }: Props) {
  useRetryOnline(isChange ? undefined : onRetry);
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
