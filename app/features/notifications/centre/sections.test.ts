import { notificationHeaderTitles as titles } from '@/foundation/tables/notifications';
import { sectionsOf } from './sections';

const now = Date.parse('2026-03-11T09:00:00Z');
const made = (created_at: string, isLive?: boolean) => ({
  id: created_at,
  reason: '',
  created_at,
  isLive,
  details: { title: '', description: '' },
});

test.each([
  ['2026-03-10T11:31:00Z', titles.today],
  ['2026-03-10T11:29:00Z', titles.thisMonth],
  ['2026-02-13T21:01:00Z', titles.thisMonth],
  ['2026-02-13T20:59:00Z', titles.thisYear],
  ['2025-04-27T09:00:00Z', titles.thisYear],
  ['2025-04-23T09:00:00Z', titles.older],
  ['no date', titles.older],
])('a notification of %s stands under %s', (createdAt, title) => {
  expect(sectionsOf([made(createdAt)], now).filter(({ data }) => data.length > 0)).toMatchObject([{ title }]);
});

test('today begins with the live ones, then goes by seconds, minutes and hours, each in the order of the page', () => {
  const [hours, minutes, fewerMinutes, seconds] = ['08:00:00', '08:20:00', '08:50:00', '08:59:30'].map(time =>
    made(`2026-03-11T${time}Z`),
  );
  const live = made('2020-01-01T00:00:00Z', true);
  const [today] = sectionsOf([hours!, minutes!, seconds!, fewerMinutes!, live], now);
  expect(today?.data).toEqual([live, seconds, minutes, fewerMinutes, hours]);
});
