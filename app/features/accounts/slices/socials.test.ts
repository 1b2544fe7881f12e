import { getAccounts } from '@/core/actions/accounts';
import { exchange, launchSignedIn } from '@/core/testing';
import { clearSocialAccounts, getFacebookAccounts, getGoogleAccounts, getYoutubeAccounts } from '../connection/actions';
import { getLinkedAccountsSelector } from './socials';

const link = { type: 'any', code: 'a b' };

test('an offer is stamped with its network, and what the workspace has is marked', async () => {
  const app = await launchSignedIn();
  const offer = () => getLinkedAccountsSelector(app.state());
  await exchange(app, app.dispatch(getAccounts()), [{ id: 1, social_id: '123' }]);
  expect(offer()).toBeUndefined();

  const page = { social_id: 123, type: 'fb_page' };
  const instagram = { social_id: 124, type: 'ig_business' };
  await exchange(app, app.dispatch(getFacebookAccounts(link)), { accounts: [page, instagram] });
  expect(offer()).toEqual([
    { ...page, provider: 'facebook', linked: true },
    { ...instagram, provider: 'instagram', linked: false },
  ]);

  const owner = { social_id: '123', accounts: [{ social_id: 123 }, { social_id: 9 }] };
  await exchange(app, app.dispatch(getGoogleAccounts(link)), { accounts: [owner] });
  const marked = offer();
  expect(marked).toEqual([
    {
      social_id: '123',
      provider: 'google',
      accounts: [
        { social_id: 123, linked: true },
        { social_id: 9, linked: false },
      ],
    },
  ]);

  await exchange(app, app.dispatch(getYoutubeAccounts(link)), { errors: ['No'] }, { status: 422 });
  expect(offer()).toBe(marked);
  await exchange(app, app.dispatch(getYoutubeAccounts(link)), {});
  expect(offer()).toBeUndefined();
});

test('an offer that the user has walked away from is not kept, and replaces no newer one', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  void dispatch(getFacebookAccounts(link));
  const first = await service.next();
  dispatch(clearSocialAccounts());
  await first.answer({ accounts: [{ name: 'Page' }] });
  expect(state().socials.accounts).toEqual([]);

  void dispatch(getFacebookAccounts(link));
  const older = await service.next();
  void dispatch(getYoutubeAccounts(link));
  const newer = await service.next();
  expect(newer.line).toMatch(/^GET \/api\/v1\/accounts\/youtube\?type=any&code=a(%20|\+)b$/i);
  await newer.answer([{ name: 'Channel' }]);
  await older.answer({ accounts: [{ name: 'Page' }] });
  expect(state().socials).toMatchObject({
    accounts: [{ name: 'Channel', provider: 'youtube' }],
    accountsLoading: false,
  });
});
