import { newPostSetCustomizations } from '@/features/composer-state';
import type { Customizations, Media } from '@/foundation/records';
import { AppStrings, translate } from '@/i18n';
import { isReadyToSend } from './checks';
import { composerWith, shown, status } from '../testing';

const photo: Media = { id: 1, type: 'photo', path: 'https://example.com/1.jpg' };

test.each<[Partial<Customizations>, keyof typeof AppStrings | undefined]>([
  [
    { linkedin: { type: 'photo', media: [{ ...photo, validity: { linkedin: false } }] } },
    'NEW_POST_CANNOT_CONTINUE_WITH_ERRORS',
  ],
  [{ facebook: { type: 'carousel', details: { type: 'reel' } } }, 'NEW_POST_CANNOT_POST_CAROUSEL_AS_REEL'],
  [{ tiktok: { type: 'video' } }, 'NEW_POST_SELECT_TIKTOK_VIDEO_PRIVACY'],
  [
    { tiktok: { type: 'video', details: { privacy: 'SELF_ONLY', hasDiscloseVideoContent: true } } },
    'NEW_POST_SELECT_TIKTOK_PROMOTIONS',
  ],
  [{ tiktok: { type: 'video', details: { reminder: true } } }, undefined],
  [{ linkedin: { type: 'poll' } }, 'NEW_POST_ADD_QUESTION_TO_POLL'],
])('"Next" with %j', async (versions, obstacle) => {
  const app = await composerWith();
  app.dispatch(newPostSetCustomizations({ default: status, ...versions }));
  expect(app.dispatch(isReadyToSend())).toBe(!obstacle);
  expect(shown()).toBe(obstacle && translate(AppStrings[obstacle]));
});
