import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { newPostClear } from '@/features/composer-state';
import { AppStrings, useTranslation } from '@/i18n';
import { FailedState, Screen, type RouteProps } from '@/kit';
import { PreviewPage } from './PreviewPage';

/** The post as it will look on each of its accounts. */
export function PostPreviewScreen({ route }: RouteProps<'PostPreviewScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [hasFailed, setHasFailed] = useState(false);
  const editMode = route.params?.editMode;

  useEffect(() => (editMode ? () => void dispatch(newPostClear()) : undefined), [dispatch, editMode]);

  return (
    <Screen>
      {hasFailed ? (
        <FailedState message={translate(AppStrings.APP_PAGE_NOT_OPENED)} onRetry={() => setHasFailed(false)} />
      ) : (
        <PreviewPage onError={() => setHasFailed(true)} />
      )}
    </Screen>
  );
}
