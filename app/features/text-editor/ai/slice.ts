import { sliceReducer } from '@/core/store/sliceReducer';
import type { AiImage } from '@/foundation/records';
import { aiShuffleMedia } from '@/foundation/rules/aiSamples';

export interface AiState {
  /** Every text since the last reset, oldest first. */
  aiTexts: string[];
  aiTextsCurrentIndex: number;
  /** The samples, until images have been generated. */
  aiImages: AiImage[];
  generateTextLoading?: boolean;
  generateAIImagesLoading?: boolean;
}

const initialState: AiState = { aiTexts: [], aiTextsCurrentIndex: 0, aiImages: aiShuffleMedia() };

export const aiReducer = sliceReducer(initialState);
