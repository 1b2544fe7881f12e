import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { Button } from '@/kit';

/** Hands a tool's result to the composer. Whoever is signed out is offered it too: they sign in on the way. */
export function PostButton({ onPress }: { onPress: () => unknown }) {
  const dispatch = useAppDispatch();
  const mayPost = useAppSelector(({ auth, users }) => !auth.isSignedIn || users.userProfile?.post_actions);
  if (!mayPost) return null;

  async function post() {
    // Loaded only now, since the tools need nothing else of the composer.
    const { vacateComposer } = await import('@/features/composer');
    if (await dispatch(vacateComposer())) await onPress();
  }

  return <Button buttonType="tertiary" icon="send" title={AppStrings.TOOLS_POST_TO_YOUR_SOCIALS} onPress={post} />;
}
