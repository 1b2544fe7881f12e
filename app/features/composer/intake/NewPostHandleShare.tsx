import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { uploadSharedFiles } from './uploadSharedFiles';

/** Takes shared and pasted files into the post. They wait while another screen has the focus. */
export function NewPostHandleShare() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const shareData = useAppSelector(state => state.newPost.shareData);

  useEffect(() => {
    if (isFocused && shareData) dispatch(uploadSharedFiles());
  }, [dispatch, isFocused, shareData]);

  return null;
}
