import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { shouldPostMediaToSocials, shouldPostTextToSocials } from '@/core/actions/tools';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { hasContent, newPostSetText } from '@/features/composer-state';
import { addDownloadedMediaToPost } from '@/features/media-library';
import { AppStrings, useTranslation } from '@/i18n';
import { PopUp, ProgressPopUp } from '@/kit';
import { discardPost, mayDiscard } from '../leaving/discard';

/** The composer may still hold a post from before the sign-out. It is discarded only if its writer agrees. */
const takeText =
  (text: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(mayDiscard()))) return;
    if (hasContent(getState())) dispatch(discardPost());
    dispatch(newPostSetText(text));
  };

/** Takes in what a tool made before the user had signed in. */
export function ToolHandOver() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isFocused = useIsFocused();
  const media = useAppSelector(state => state.tools.mediaToBePostedToSocials);
  const text = useAppSelector(state => state.tools.textToBePostedToSocials);
  const taken = useRef<typeof media>(undefined);

  useEffect(() => {
    if (!isFocused || !media || taken.current === media) return;
    taken.current = media;
    void dispatch(addDownloadedMediaToPost(media)).then(() => dispatch(shouldPostMediaToSocials(null)));
  }, [dispatch, isFocused, media]);

  useEffect(() => {
    if (!text) return;
    dispatch(shouldPostTextToSocials(null));
    void dispatch(takeText(text));
  }, [dispatch, text]);

  return (
    <PopUp isVisible={Boolean(media)} label={translate(AppStrings.NEW_POST_UPLOADING_MEDIA)}>
      <ProgressPopUp title={AppStrings.NEW_POST_UPLOADING_MEDIA} subtitle={AppStrings.NEW_POST_PLEASE_WAIT} />
    </PopUp>
  );
}
