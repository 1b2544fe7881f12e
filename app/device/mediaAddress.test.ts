describe.each([
  ['https://service.test', 'https://a.test/%C3%A9.jpg'],
  ['http://localhost:3000', 'http://a.test/%C3%A9.jpg'],
])('with the service at %s', (serviceOrigin, expected) => {
  test('a picture with an http address is asked for in the same way', () => {
    jest.isolateModules(() => {
      jest.doMock('./settings', () => ({ serviceOrigin }));
      const { mediaAddress } = jest.requireActual<typeof import('./mediaAddress')>('./mediaAddress');
      expect(mediaAddress('http://a.test/é.jpg')).toBe(expected);
      expect(mediaAddress('file:///a.jpg')).toBe('file:///a.jpg');
    });
  });
});
