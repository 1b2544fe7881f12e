import { REHYDRATE } from '@/core/actionTypes';
import { launch } from '@/core/testing';
import { secureStore } from '@/device/secureStore';
import { device } from '@/device/testing';
import { getAuthToken } from './authToken';

test('a secure store that refuses to be read signs nobody out', async () => {
  const { dispatch, state } = await launch();
  dispatch({ type: REHYDRATE, payload: { auth: { isSignedIn: true, workspaceId: 1 } } });
  device.secureStore.set('authorizationToken', 'stored');
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await dispatch(getAuthToken())).toBe(false);
  expect(await dispatch(getAuthToken())).toBe(true);
  expect(state().auth).toEqual({ isSignedIn: true, workspaceId: 1, authToken: 'stored' });
});
