import type { AppThunk } from '@/core/hooks';
import { newPostAddLink, newPostSetText } from '@/features/composer-state';
import { checkLink } from '@/foundation/utils/links';
import { navigate } from '@/kit';
import { vacateComposer } from './vacateComposer';

/** Opens the composer with the address as its text, and fetches its card. False if the user keeps the open post. */
export const shareLink =
  (address: string): AppThunk<Promise<boolean>> =>
  async dispatch => {
    if (!(await dispatch(vacateComposer()))) return false;
    dispatch(newPostSetText(address));
    const link = checkLink(address);
    if (link) void dispatch(newPostAddLink(link));
    navigate('NewPostNavigation');
    return true;
  };
