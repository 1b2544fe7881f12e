import { generateAIText } from '@/core/actions/ai';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';

/** Gives the generated text, or shows why there is none. */
export const writeWithAI =
  (...question: Parameters<typeof generateAIText>): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const result = await dispatch(generateAIText(...question));
    if (failed(result)) showError(firstError(result));
    return succeeded(result) ? result.payload.data.text : undefined;
  };
