import type { AccountType, AiImage, Provider } from '@/foundation/records';
import type { AiMode } from '@/foundation/tables/composer';
import {
  AI_MEDIA_LIBRARY_SELECT_MEDIA,
  AI_RESULTS_CURRENT_INDEX,
  GENERATE_AI_IMAGES,
  GENERATE_TEXT,
  NEW_POST_CLEAR,
  NEW_POST_CLEAR_CONTENT,
  RESET_AI_IMAGES,
  RESET_AI_TEXTS,
} from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { request } from '../request';
import { fitting } from '../request/address';
import { localAction } from '../store/localAction';

/** For a reply, `providers` holds the network of the replying account. */
export const generateAIText = (prompt: string, providers: readonly (Provider | AccountType)[], mode?: AiMode | null) =>
  request<{ text: string }>(GENERATE_TEXT, {
    url: endpoints.ai,
    method: httpMethods.put,
    answer: 'record',
    data: { providers, prompt, mode },
    // Otherwise the next post's text field would stay locked until the answer comes.
    droppedBy: [NEW_POST_CLEAR, NEW_POST_CLEAR_CONTENT],
  });

export const generateAIImages = (description: string) =>
  request<{ media: AiImage[] }>(GENERATE_AI_IMAGES, {
    url: endpoints.aiImage,
    method: httpMethods.put,
    answer: 'record',
    params: { query: fitting(description), page: 0 },
    onlyNewest: true,
  });

export const resetAITexts = () => localAction(RESET_AI_TEXTS);

export const setAIResultsCurrentIndex = (aiTextsCurrentIndex: number) =>
  localAction(AI_RESULTS_CURRENT_INDEX, { aiTextsCurrentIndex });

export const resetAIImages = () => localAction(RESET_AI_IMAGES);

export const selectMediaInAIMediaLibrary = (media: AiImage) => localAction(AI_MEDIA_LIBRARY_SELECT_MEDIA, { media });
