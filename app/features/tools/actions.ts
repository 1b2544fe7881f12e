import {
  DOWNLOAD_MEDIA,
  DOWNLOADER_SET_URL,
  GET_AI_TOOLS_CONFIG,
  PUT_AI_TOOLS_SUBMIT,
  REFRESH_RECENT_DOWNLOADS,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { jobRequest, request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import { isIOS } from '@/device/platform';
import type { DownloadItem } from '@/device/types';
import type { AiChoices, AiResults, AiToolsConfig } from '@/foundation/records';
import { keyOfLocale } from '@/foundation/tables/interfaceLanguages';
import type { Language } from '@/i18n';

/** The job gives the media behind the address, or a single entry that says why there are none. */
export const downloadMedia = (url: string) =>
  jobRequest<(DownloadItem & { error?: string })[]>(DOWNLOAD_MEDIA, {
    url: endpoints.downloadMedia,
    method: httpMethods.post,
    data: { url, macOS: isIOS },
    isRepeatable: true,
    belongsTo: 'user',
  });

export const getAIToolsConfig = (language: Language) =>
  request<AiToolsConfig | undefined>(GET_AI_TOOLS_CONFIG, {
    url: endpoints.aiToolsConfig,
    method: httpMethods.get,
    headers: { language: keyOfLocale(language) },
    belongsTo: 'user',
  });

/** `data` has one key, the tool's type. */
export const putAIToolsSubmit = (data: Record<string, AiChoices>, language: Language) =>
  request<AiResults | undefined>(PUT_AI_TOOLS_SUBMIT, {
    url: endpoints.aiToolsSubmit,
    method: httpMethods.put,
    headers: { language: keyOfLocale(language) },
    data,
    belongsTo: 'user',
  });

export const downloaderSetUrl = (downloaderUrl: string | null) => localAction(DOWNLOADER_SET_URL, { downloaderUrl });

export const refreshRecentDownloads = (shouldRefreshRecentDownloads: boolean) =>
  localAction(REFRESH_RECENT_DOWNLOADS, { shouldRefreshRecentDownloads });
