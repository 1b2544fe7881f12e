import { generateAIText } from '@/core/actions/ai';
import type { AppThunk } from '@/core/hooks';
import { wentThrough } from '@/core/request';

/** Gives the generated text, or shows why there is none. */
export const writeWithAI =
  (...question: Parameters<typeof generateAIText>): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const result = await dispatch(generateAIText(...question));
    return wentThrough(result) ? result.payload.data.text : undefined;
  };
