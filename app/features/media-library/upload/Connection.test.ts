import { launchSignedIn } from '@/core/testing';
import { addressAt, Connection } from './Connection';

jest.mock('@/foundation/config', () => ({
  ...jest.requireActual('@/foundation/config'),
  baseUrl: 'https://service.test',
}));

test.each([
  ['/upload/1', 'https://service.test/upload/1', 'access-1'],
  ['http://service.test/upload/1', 'https://service.test/upload/1', 'access-1'],
  ['https://files.example/upload/1', 'https://files.example/upload/1', undefined],
  ['http://service.test:8080/upload/1', 'http://service.test:8080/upload/1', undefined],
])('an upload that lies at %s is asked for at %s with the token %s', async (location, address, token) => {
  const { store, service } = await launchSignedIn();
  const connection = new Connection(store as never, 1, 'image/png');
  const answer = connection.send({ method: 'HEAD', url: addressAt(location) }, new AbortController().signal);
  const call = await service.next();
  expect([call.address, call.headers.Authorization]).toEqual([address, token]);
  await call.answer();
  await answer;
});

test('a host that gets no token and refuses for that ends the upload', async () => {
  const { store, service } = await launchSignedIn();
  const connection = new Connection(store as never, 1, 'image/png');
  const answer = connection.send({ method: 'HEAD', url: 'https://files.example/1' }, new AbortController().signal);
  const refused = expect(answer).rejects.toThrow('Who are you?');
  await (await service.next()).answer({ errors: ['Who are you?'] }, { status: 401 });
  await refused;
});
