import type { Holiday, Timeslot } from '@/foundation/records';

import { first, withService } from '../testing/client';

const { workspace, as } = withService();

async function timeslots(position: number, from: string, to = from) {
  const { id } = first(workspace().accounts.slice(position));
  const query = `account_ids[]=${id}&start_date=${from}&end_date=${to}`;
  return (await as('demo')<Record<number, Timeslot[]>>(`GET timeslots?${query}`)).body[id] ?? [];
}

test("timeslots keep their time on the user's clock across a clock change", async () => {
  const times = (await timeslots(0, '2026-03-28', '2026-03-29')).map(({ time }) => time.slice(8, 16));
  expect(times).toEqual(['28T10:00', '28T19:30', '29T09:00', '29T16:00']);
});

test('a deleted label leaves its timeslots; one account has no labels and one no schedule', async () => {
  const label = first(workspace().labels);
  const labelled = async (position: number) => (await timeslots(position, '2026-03-02')).filter(slot => slot.label);
  expect(await labelled(0)).toMatchObject([{ label: label.name, color: label.color }]);
  expect(await labelled(1)).toEqual([]);
  expect(await timeslots(2, '2026-03-02', '2026-03-08')).toEqual([]);

  await as('demo')(`DELETE labels/${label.id}?type=medium`);
  expect(await labelled(0)).toEqual([]);
});

test('holidays are those of the months that are named in English', async () => {
  const { body } = await as('demo')<Holiday[]>('GET holidays?months[]=December&months[]=January&year=2026');
  expect(new Set(body.map(({ month }) => month))).toEqual(new Set([0, 11]));
  expect((await as('demo')('GET holidays?months[]=Dezember&year=2026')).status).toBe(422);
});
