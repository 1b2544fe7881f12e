import { fbAppId } from '@/foundation/config';
import { shareOptions } from './share';

const one = ['file:///a'];
const two = ['file:///a', 'file:///b'];
const story = (social: string, field: string) => ({ social, [field]: 'file:///a', appId: fbAppId });
const post = (social: string, urls: string[]) => ({ social, urls, type: '', url: '' });

test.each([
  ['facebook', one, undefined, 'photo', post('facebook', one)],
  ['facebook', one, 'story', 'video', story('facebookstories', 'backgroundVideo')],
  ['facebook', two, 'story', 'photo', post('facebook', two)],
  ['facebook', one, 'reel', 'video', { urls: one }],
  ['instagram', one, 'story', 'photo', story('instagramstories', 'backgroundImage')],
  ['instagram', two, 'story', 'photo', { urls: two }],
  ['instagram', one, 'post', 'photo', { urls: one }],
  ['twitter', two, 'long_post', 'photo', post('twitter', two)],
  ['threads', one, undefined, 'photo', post('threads', one)],
  ['linkedin', one, undefined, 'photo', { urls: one }],
] as const)('%s with %j as %s', (provider, urls, kind, type, expected) => {
  expect(shareOptions(provider, 'Hi', urls, kind, type)).toEqual({ message: 'Hi', ...expected });
});
