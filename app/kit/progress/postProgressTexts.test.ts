import { translate } from '@/i18n';
import type { Outcome } from '../states/OutcomeMark';
import { postProgressTexts, type Submission } from './postProgressTexts';

const all = { isStory: true, isTikTok: true, hasReminder: true };

test.each<[Outcome, Submission, RegExp]>([
  ['pending', { postAction: 'postNow' }, /^Publishing\|Your post is being published/],
  ['failed', { postAction: 'publish', hasReminder: true }, /^Failed to publish\|Failed to publish$/],
  ['succeeded', { postAction: 'postNow' }, /^Success!\|Your post was successfully published/],
  ['succeeded', { postAction: 'publish', ...all }, /^Story successfully sent/],
  ['succeeded', { postAction: 'publish', ...all, isStory: false }, /phone!\|Video successfully sent to TikTok/],
  ['succeeded', { postAction: 'publish', hasReminder: true }, /phone!\|.*finish sharing the post/],
  ['succeeded', { postAction: 'publish', isTikTok: true }, /^Success!\|.*for the video to process/],
  ['pending', { postAction: 'schedule', isTikTok: true }, /Your Post is being scheduled/],
  ['failed', { postAction: 'schedule', isTikTok: true }, /Your TikTok failed to get scheduled/],
  ['failed', { postAction: 'recurring', isTikTok: true }, /Your Post failed to get scheduled/],
  ['succeeded', { postAction: 'schedule', ...all }, /Your Story was successfully scheduled/],
  ['failed', { postAction: 'draft_private', isStory: true }, /^Failed to draft\|Your Story failed/],
  ['succeeded', { postAction: 'recycling' }, /^$/],
])('%s, %j', (outcome, submission, expected) => {
  expect(postProgressTexts(translate, outcome, submission).join('|')).toMatch(expected);
});
