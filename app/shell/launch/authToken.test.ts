import { REHYDRATE } from '@/core/actionTypes';
import { launch, pass } from '@/core/testing';
import { secureStore } from '@/device/secureStore';
import { device } from '@/device/testing';
import { getAuthToken } from './authToken';

let mockComeToFront = () => {};
jest.mock('@/device/appState', () => ({
  whenInFront: () => new Promise<void>(resolve => (mockComeToFront = resolve)),
}));

afterEach(() => jest.restoreAllMocks());

test.each([
  { refusals: 1, authToken: 'stored' },
  { refusals: 2, authToken: undefined },
])(
  'a secure store that refuses $refusals times is read again in front, and signs nobody out',
  async ({ refusals, authToken }) => {
    const { dispatch, state } = await launch();
    dispatch({ type: REHYDRATE, payload: { auth: { isSignedIn: true, workspaceId: 1 } } });
    device.secureStore.set('authorizationToken', 'stored');
    const read = jest.spyOn(secureStore, 'get');
    for (let i = 0; i < refusals; i++) read.mockRejectedValueOnce(new Error('locked'));

    const hasToken = dispatch(getAuthToken());
    await pass(60_000);
    expect(read).toHaveBeenCalledTimes(1);
    mockComeToFront();

    expect(await hasToken).toBe(Boolean(authToken));
    expect(state().auth).toEqual({ isSignedIn: true, workspaceId: 1, authToken });
  },
);
