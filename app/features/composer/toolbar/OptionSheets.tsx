import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AutoDeleteScreen, Locations, MediaOptions, PostDelay, Signatures } from '@/features/composer-options';
import { newPostAddText, newPostSetLabels } from '@/features/composer-state';
import { AISheets, HashtagsScreen } from '@/features/text-editor';
import { maximumAllowedLabels } from '@/foundation/tables/limits';
import { AddLabel } from '@/kit';
import type { Options } from './useOptions';

/** The sheets and pop-ups that the options open. */
export function OptionSheets({ options: { ai, propsOf, hide } }: { options: Options }) {
  const dispatch = useAppDispatch();
  const networks = useAppSelector(state => state.newPost.selectedProviders);
  const labels = useAppSelector(state => state.newPost.labels);
  const page = useAppSelector(state => state.newPost.customizingProvider);
  // The AI's continuation goes to the page for which it was asked, even if the user is on another one by then.
  const append = (text: string) => dispatch(newPostAddText(text, page));

  return (
    <>
      <AISheets sheets={ai} providers={networks} onAddToPost={append} />
      <HashtagsScreen {...propsOf('hashtag')} addHashtag={append} />
      <Locations {...propsOf('location')} />
      <MediaOptions {...propsOf('mediaOptions')} />
      <Signatures {...propsOf('signature')} />
      <AutoDeleteScreen {...propsOf('autoDelete')} />
      <PostDelay {...propsOf('delayBetweenAccounts')} />
      <AddLabel
        {...propsOf('labels')}
        selectedLabels={labels}
        maximumAllowedLabels={maximumAllowedLabels.post}
        onCancel={hide}
        onSave={chosen => {
          hide();
          dispatch(newPostSetLabels(chosen));
        }}
      />
    </>
  );
}
