import type { RootState } from '@/core/hooks';
import { nextStage, type Stage } from './stage';

const answered = { accounts: { accounts: [{}] }, drafts: {}, posts: {}, members: {}, workspaces: {} };
const lacksMembers = { members: { getMembersLoading: true } };
const lacksAccounts = { accounts: { accounts: [], getAccountsLoading: true } };
const scheduled = { posts: { scheduledPosts: { posts: [{}] } } };

test.each<[Stage, string, object, Stage]>([
  ['loading', 'all answers', {}, 'loading'],
  ['catchingUp', 'all answers', {}, 'whole'],
  ['catchingUp', 'no members yet', lacksMembers, 'upper'],
  ['catchingUp', 'no ideas yet', { drafts: { draftsLoading: true } }, 'catchingUp'],
  ['catchingUp', 'no accounts yet', lacksAccounts, 'catchingUp'],
  ['catchingUp', 'no accounts yet, but a post that proves them', { ...lacksAccounts, ...scheduled }, 'whole'],
  ['upper', 'new ideas on their way', { ...lacksMembers, drafts: { draftsLoading: true } }, 'upper'],
  ['whole', 'new members on their way', lacksMembers, 'whole'],
])('after "%s", the home with %s is at "%s"', (stage, _what, changes, expected) => {
  expect(nextStage(stage, { ...answered, ...changes } as RootState)).toBe(expected);
});
