import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getDrafts } from '../actions';

export function useDrafts() {
  const dispatch = useAppDispatch();
  const posts = useAppSelector(state => state.drafts.drafts?.posts);
  const loadFailure = useAppSelector(state => state.drafts.loadFailure);

  return {
    /** None until they have been loaded. */
    posts,
    /** Only where no idea is held: those of an earlier load are still worth showing. */
    failure: posts?.length ? undefined : loadFailure,
    reload: () => dispatch(getDrafts()),
  };
}
