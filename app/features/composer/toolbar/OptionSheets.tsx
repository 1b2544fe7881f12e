import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { AutoDeleteScreen, Locations, MediaOptions, PostDelay, Signatures } from '@/features/composer-options';
import { getEditedVersion, newPostAddText, newPostSetLabels } from '@/features/composer-state';
import { AISheets, HashtagsScreen, writeWithAI } from '@/features/text-editor';
import { aiMode } from '@/foundation/tables/composer';
import { maximumAllowedLabels } from '@/foundation/tables/limits';
import { AddLabel } from '@/kit';
import type { Options } from './useOptions';

/** The AI's continuation goes to the version that it was asked for, even if the user is on another page by then. */
const completeText = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { customizingProvider, selectedProviders } = getState().newPost;
  const rest = await dispatch(writeWithAI(getEditedVersion(getState()).text ?? '', selectedProviders, aiMode.complete));
  if (rest) dispatch(newPostAddText(rest, customizingProvider));
};

/** The sheets and pop-ups that the options open. */
export function OptionSheets({ options: { ai, propsOf, hide } }: { options: Options }) {
  const dispatch = useAppDispatch();
  const networks = useAppSelector(state => state.newPost.selectedProviders);
  const labels = useAppSelector(state => state.newPost.labels);
  const append = (text: string) => dispatch(newPostAddText(text));

  return (
    <>
      <AISheets
        sheets={ai}
        providers={networks}
        onAddToPost={append}
        onCompleteTextPress={() => dispatch(completeText())}
      />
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
