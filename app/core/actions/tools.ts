import { SHOULD_POST_MEDIA_TO_SOCIALS, SHOULD_POST_TEXT_TO_SOCIALS } from '../actionTypes';
import { localAction } from '../store/localAction';
import type { SavedMedia } from '@/device/types';

// What a tool has made waits for the composer, which clears it with null.

export const shouldPostMediaToSocials = (mediaToBePostedToSocials: SavedMedia[] | null) =>
  localAction(SHOULD_POST_MEDIA_TO_SOCIALS, { mediaToBePostedToSocials });

export const shouldPostTextToSocials = (textToBePostedToSocials: string | null) =>
  localAction(SHOULD_POST_TEXT_TO_SOCIALS, { textToBePostedToSocials });
