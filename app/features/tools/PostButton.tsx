import { useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { Button, type PressHandler } from '@/kit';

/** Hands a tool's result to the composer. Whoever is signed out is offered it too: they sign in on the way. */
export function PostButton({ onPress }: { onPress: PressHandler }) {
  const mayPost = useAppSelector(({ auth, users }) => !auth.isSignedIn || users.userProfile?.post_actions);
  if (!mayPost) return null;
  return <Button buttonType="tertiary" icon="send" title={AppStrings.TOOLS_POST_TO_YOUR_SOCIALS} onPress={onPress} />;
}
