import type { Members } from '@/foundation/records';
import { translate } from '@/i18n';
import { memberChoices, memberName } from './choices';

const owner = { id: 1, name: 'Maya' };
const members = [{ user: { id: 2, email: 'new@example.com' } }];

test.each([
  [{ owner, members }, ['All members', 'Maya', 'new@example.com']],
  [{ members }, ['All members', 'new@example.com']],
  [undefined, ['All members']],
])('the members of %j are offered as %j', (record, names) => {
  expect(memberChoices(record as Members | undefined).map(member => memberName(translate, member))).toEqual(names);
});
