import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { TaggingScreen } from '@/features/composer-media';
import { AppStrings } from '@/i18n';
import { RouteStack, type RouteTable } from '@/kit';
import { confirmDiscard } from './leaving/discard';
import { useLeaveGuard } from './leaving/useLeaveGuard';
import { NewPostScreen } from './NewPostScreen';
import type { NewPostStackRoutes } from './routes';

const routes: RouteTable<NewPostStackRoutes> = {
  NewPostScreen: { screen: NewPostScreen, title: '' },
  TaggingScreen: { screen: TaggingScreen, title: AppStrings.NAVIGATION_TAG },
};

export function NewPostNavigation() {
  const dispatch = useAppDispatch();
  const editMode = useAppSelector(state => state.newPost.editMode);
  useLeaveGuard(
    // An edit is guarded only against going back.
    ({ type }) => !editMode || type === 'GO_BACK',
    () => dispatch(confirmDiscard()),
  );
  return <RouteStack routes={routes} />;
}
