// Loaded when the app starts. They clear the post if the user leaves a screen before the screen's own code has loaded.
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
