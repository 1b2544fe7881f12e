import type { AppDispatch, RootState } from '@/core/hooks';
import type { ThunkServices } from '@/core/store/types';
import { playPlatform } from '@/device/testing';
import type { SharedEntry } from '@/device/types';
import {
  clearSelectedAccounts,
  newPostAddLink,
  newPostClear,
  newPostClearContent,
  newPostSetText,
  newPostShareData,
} from '@/features/composer-state';
import type { Version } from '@/foundation/records';
import { initShare } from './initShare';

const delay = { duration: 5, unit: 'Minute' };

/** What the composer is told, or false when it stays closed. */
async function share(
  entries: SharedEntry[],
  edited: Version = { type: 'status' },
  post_actions = true,
  editMode = false,
) {
  const told: unknown[] = [];
  const state = {
    users: { userProfile: { post_actions } },
    groups: { selectedGroup: { delay } },
    newPost: { editMode, customizingProvider: 'twitter', customizations: { twitter: edited } },
  } as RootState;
  const dispatch = ((action: unknown) => typeof action === 'function' || told.push(action)) as AppDispatch;
  return (await initShare({ target: 'composer', entries })(dispatch, () => state, {} as ThunkServices)) && told;
}

const [first, second] = ['https://example.com/1', 'https://example.org/2'];
const data = `${first} and ${second}`;
const text = [{ data, mimeType: 'text/plain' }];
const pictures = ['file:///1.jpg', 'file:///2.jpg'].map(file => ({ data: file, mimeType: 'image/jpeg' }));
const [clear, unselect] = [newPostClearContent(), clearSelectedAccounts()];
const clearForGroup = newPostClearContent(delay);

test.each([
  ['android', text, [unselect, clear, newPostSetText(data), newPostAddLink(first)]],
  ['ios', text, [clearForGroup, newPostSetText(data), newPostAddLink(first)]],
  ['android', pictures, [clearForGroup, newPostShareData(pictures)]],
  ['ios', pictures, [unselect, clear, newPostShareData(pictures)]],
  ['android', [{ data: 'file:///a.pdf', mimeType: 'application/pdf' }], []],
  ['android', [{ data: '', mimeType: 'text/plain' }], false],
] as const)('on %s, %j', async (platform, entries, told) => {
  playPlatform(platform);
  expect(await share([...entries])).toEqual(told);
});

test('the link follows the version that was being edited', async () => {
  expect(await share(text, { type: 'photo' })).toEqual([unselect, clear, newPostSetText(data)]);
  expect(await share(text, { type: 'status', blackListedLinks: [first] })).toContainEqual(newPostAddLink(second));
});

test('a share during an edit ends the edit first', async () => {
  expect(await share(pictures, undefined, true, true)).toEqual([
    newPostClear(),
    clearForGroup,
    newPostShareData(pictures),
  ]);
});

test('who may not post gets no composer', async () => {
  expect(await share(text, undefined, false)).toBe(false);
});
