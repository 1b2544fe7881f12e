// Loaded at the app's start. A screen that is left before its code has come cannot clear the post that it was given.
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { newPostClear, newPostShareData } from '@/features/composer-state';
import type { RouteProps } from '@/kit';

export function ComposerStandIn() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(newPostClear());
        dispatch(newPostShareData(null));
      }),
    [dispatch, navigation],
  );
  return null;
}

export const PreviewStandIn = ({ route }: RouteProps<'PostPreviewScreen'>) =>
  route.params?.editMode && <ComposerStandIn />;
