import { getLabels, getLabelsForType } from '../actions/labels';
import { exchange, launchSignedIn } from '../testing';

test('the labels of posts and media follow when some are renamed, recoloured or deleted', async () => {
  const app = await launchSignedIn();
  const [news, offers] = [
    { id: 1, name: 'News', color: '#FCB000' },
    { id: 2, name: 'Offers', color: '#87C7F6' },
  ];
  for (const type of ['post', 'medium'] as const)
    await exchange(app, app.dispatch(getLabelsForType(type)), { type, data: [news, offers] });

  const renamed = { ...offers, name: 'Sale' };
  await exchange(app, app.dispatch(getLabels()), { data: [renamed, { ...news, id: 3 }] });
  expect(app.state().labels).toMatchObject({ post: [renamed], medium: [renamed] });
});
