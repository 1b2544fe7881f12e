import type { generateAIImages, generateAIText, setAIResultsCurrentIndex } from '@/core/actions/ai';
import {
  AI_RESULTS_CURRENT_INDEX,
  GENERATE_AI_IMAGES,
  GENERATE_TEXT,
  NEW_POST_CLEAR_CONTENT,
  RESET_AI_IMAGES,
  RESET_AI_TEXTS,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { AiImage } from '@/foundation/records';
import { aiShuffleMedia } from './aiSamples';

interface AiState {
  /** Every text since the last reset, oldest first. */
  aiTexts: string[];
  aiTextsCurrentIndex: number;
  /** The samples, until images have been generated. */
  aiImages: AiImage[];
  generateTextLoading?: boolean;
  generateAIImagesLoading?: boolean;
}

const initialState: AiState = { aiTexts: [], aiTextsCurrentIndex: 0, aiImages: aiShuffleMedia() };

export const aiReducer = sliceReducer(initialState, on => {
  on.loading('generateTextLoading', GENERATE_TEXT);
  on.success<typeof generateAIText>(GENERATE_TEXT, (state, { data }) => {
    state.aiTextsCurrentIndex = state.aiTexts.push(data.text) - 1;
  });
  on.action<typeof setAIResultsCurrentIndex>(AI_RESULTS_CURRENT_INDEX, (state, { aiTextsCurrentIndex }) => {
    state.aiTextsCurrentIndex = aiTextsCurrentIndex;
  });
  // After a post is sent, or replaced by a share, the open composer goes on with the next one, without the old texts.
  on.action([RESET_AI_TEXTS, NEW_POST_CLEAR_CONTENT], state => {
    state.aiTexts = [];
    state.aiTextsCurrentIndex = 0;
  });

  on.loading('generateAIImagesLoading', GENERATE_AI_IMAGES);
  on.success<typeof generateAIImages>(GENERATE_AI_IMAGES, (state, { data }) => {
    state.aiImages = data.media;
  });
  on.fail(GENERATE_AI_IMAGES, state => {
    state.aiImages = [];
  });
  on.action(RESET_AI_IMAGES, state => {
    state.aiImages = aiShuffleMedia();
  });
});
