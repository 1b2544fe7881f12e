import { getDeviceId } from '@/device/deviceInfo';
import { keychainKeys } from '@/foundation/tables/storageKeys';
import { endSession, refreshToken } from '../actions/session';
import { getSecureValue } from '../storage';
import type { StoreAccess } from '../store/types';
import { isOutage } from './apiClient';
import { failed } from './results';
import type { Renewal } from './types';

/** Renews an expired access token once for everybody who needs it. */
export class RefreshTokenManager {
  private running: Promise<Renewal> | undefined;
  private signOuts = 0;

  constructor(private readonly store: () => StoreAccess) {}

  get isRefreshing() {
    return this.running !== undefined;
  }

  /** Never rejects. */
  async renew(refusedToken: string | undefined): Promise<Renewal> {
    if (this.running) return this.running;
    const { isSignedIn, authToken } = this.store().getState().auth;
    if (!isSignedIn) return 'signedOut';
    // A slow call may bring its 401 only after the renewal that it needs has ended.
    if (authToken && authToken !== refusedToken) return 'renewed';

    // A secure store that can't be read right now is no reason to end the session.
    const renewal: Promise<Renewal> = this.refresh()
      .catch((): Renewal => 'unreachable')
      .finally(() => {
        if (this.running === renewal) this.running = undefined;
      });
    this.running = renewal;
    return renewal;
  }

  /** The next user's calls must not wait for this user's renewal. */
  signOut() {
    this.signOuts++;
    this.running = undefined;
  }

  private async refresh(): Promise<Renewal> {
    const { signOuts } = this;
    const [token, deviceId] = await Promise.all([getSecureValue(keychainKeys.refreshToken), getDeviceId()]);
    if (signOuts !== this.signOuts) return 'signedOut';

    if (token) {
      const result = await this.store().dispatch(refreshToken(token, deviceId));
      if (signOuts !== this.signOuts) return 'signedOut';
      if (!failed(result)) return 'renewed';
      if (isOutage(result.payload)) return 'unreachable';
    }
    this.store().dispatch(endSession());
    return 'signedOut';
  }
}
