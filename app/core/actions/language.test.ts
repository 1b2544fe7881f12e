import { currentBanner, hideBanner } from '@/foundation/banners';
import { supportedLanguages } from '@/foundation/tables/interfaceLanguages';
import { currentLanguage, type Language } from '@/i18n';
import { launch, launchSignedIn } from '../testing';
import { chooseLanguage } from './language';

const choose = (locale: Language) => chooseLanguage(supportedLanguages.find(entry => entry.locale === locale)!);

afterEach(hideBanner);

test('signed out, a choice only switches the language', async () => {
  const { dispatch, service } = await launch();
  await dispatch(choose('fr'));
  expect(currentLanguage()).toBe('fr');
  expect(await service.untaken()).toEqual([]);
});

test.each([
  [200, true, undefined],
  [500, undefined, 'error'],
])(
  'signed in, it is saved, and after status %i the remount flag is %s and the banner %s',
  async (status, remount, banner) => {
    const { dispatch, service, state } = await launchSignedIn();
    void dispatch(choose('it'));
    const save = await service.next();
    expect(save).toMatchObject({ line: 'PUT /api/v1/settings', body: { language: 'it_IT' } });
    await save.answer({}, { status });
    expect([currentLanguage(), state().users.remount, currentBanner.get()?.kind]).toEqual(['it', remount, banner]);
  },
);

test('the late answer to an earlier choice does not take a newer one back', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  void dispatch(choose('de'));
  const first = await service.next();
  void dispatch(choose('es'));
  await (await service.next()).answer({ settings: { language: 'es_ES' } });
  await first.answer({ settings: { language: 'de_DE' } });
  expect(state().users.userProfile?.settings.language).toBe('es_ES');
});
