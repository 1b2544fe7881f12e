// Types only, never imported: the type check fails here when a twin lacks something that its module gives.
type Alike<Module, Twin extends Module> = Twin;

export type BrowserTwins = [
  Alike<typeof import('./backButton'), typeof import('./backButton.web')>,
  Alike<typeof import('./datePicker'), typeof import('./datePicker.web')>,
  Alike<typeof import('./deviceInfo'), typeof import('./deviceInfo.web')>,
  Alike<typeof import('./downloads'), typeof import('./downloads.web')>,
  Alike<typeof import('./files'), typeof import('./files.web')>,
  Alike<typeof import('./formPart'), typeof import('./formPart.web')>,
  Alike<typeof import('./gallery'), typeof import('./gallery.web')>,
  Alike<typeof import('./inAppBrowser'), typeof import('./inAppBrowser.web')>,
  Alike<typeof import('./links'), typeof import('./links.web')>,
  Alike<typeof import('./localStorage'), typeof import('./localStorage.web')>,
  Alike<typeof import('./locale'), typeof import('./locale.web')>,
  Alike<typeof import('./network'), typeof import('./network.web')>,
  Alike<typeof import('./pasteArea'), typeof import('./pasteArea.web')>,
  Alike<typeof import('./push'), typeof import('./push.web')>,
  Alike<typeof import('./secureStore'), typeof import('./secureStore.web')>,
  Alike<typeof import('./share'), typeof import('./share.web')>,
  Alike<typeof import('./shareIntake'), typeof import('./shareIntake.web')>,
  Alike<typeof import('./splash'), typeof import('./splash.web')>,
  Alike<typeof import('./start'), typeof import('./start.web')>,
  Alike<typeof import('./statusBar'), typeof import('./statusBar.web')>,
  Alike<typeof import('./webView'), typeof import('./webView.web')>,
];

export type TestTwins = [
  Alike<typeof import('./deviceInfo'), typeof import('./testing/deviceInfo')>,
  Alike<typeof import('./downloads'), typeof import('./testing/downloads')>,
  Alike<typeof import('./files'), typeof import('./testing/files')>,
  Alike<typeof import('./formPart'), typeof import('./testing/formPart')>,
  Alike<typeof import('./inAppBrowser'), typeof import('./testing/inAppBrowser')>,
  Alike<typeof import('./links'), typeof import('./testing/links')>,
  Alike<typeof import('./localStorage'), typeof import('./testing/localStorage')>,
  Alike<typeof import('./locale'), typeof import('./testing/locale')>,
  Alike<typeof import('./network'), typeof import('./testing/network')>,
  Alike<typeof import('./push'), typeof import('./testing/push')>,
  Alike<typeof import('./secureStore'), typeof import('./testing/secureStore')>,
  Alike<typeof import('./settings'), typeof import('./testing/settings')>,
  Alike<typeof import('./shareIntake'), typeof import('./testing/shareIntake')>,
  Alike<typeof import('./splash'), typeof import('./testing/splash')>,
  Alike<typeof import('./statusBar'), typeof import('./testing/statusBar')>,
];
