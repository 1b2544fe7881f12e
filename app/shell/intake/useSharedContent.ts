import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { onSharedContent } from '@/device/shareIntake';
import type { SharedContent } from '@/device/types';
import { newPostSetShareItem } from '@/features/composer-state/actions/post';
import { showError } from '@/foundation/banners';
import { extractUrl } from '@/foundation/utils/links';
import { AppStrings, translate } from '@/i18n';
import { navigate } from '@/kit';
import { useWhenFree } from './useWhenFree';

/** The downloader works signed in or out. What is meant for the composer waits in the store for the main tabs. */
export function useSharedContent(isAllowed: boolean, isHeldBack: boolean) {
  const dispatch = useAppDispatch();
  const whenFree = useWhenFree(isHeldBack);

  const onShare = useEffectEvent((item: SharedContent) => {
    const last = item.entries.at(-1);
    if (!last?.data) return;
    if (item.target === 'composer') return void dispatch(newPostSetShareItem(item));
    const params = { initialUrl: extractUrl(last.data) };
    whenFree(() => navigate('ToolsNavigation', { screen: 'DownloaderToolScreen', params }));
  });

  useEffect(() => {
    const onFailure = () => showError(translate(AppStrings.APP_REQUEST_FAILED));
    if (isAllowed) return onSharedContent(item => onShare(item), onFailure);
  }, [isAllowed]);
}
