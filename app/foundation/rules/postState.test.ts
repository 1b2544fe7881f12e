import { humanizePostState } from './postState';

test("a state shows without its family's name, unless that is all of it", () => {
  expect(humanizePostState('scheduled_declined')).toBe('Declined');
  expect(humanizePostState('draft')).toBe('Draft');
});
