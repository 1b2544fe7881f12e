// What a test of the whole app needs under the phone presets. Import it before anything of the app.
import { ScrollView } from 'react-native';

jest.mock('../downloads', () => jest.requireActual('./downloads'));
jest.mock('../gallery', () => jest.requireActual('./gallery'));
jest.mock('../network', () => jest.requireActual('./network'));
jest.mock('../push', () => jest.requireActual('./push'));
jest.mock('../shareIntake', () => jest.requireActual('./shareIntake'));
jest.mock('../socket', () => ({ openSocket: () => ({ close() {} }) }));
jest.mock('react-native-share', () => ({ Social: {} }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

// The presets' scroll view has no native tag, which Reanimated takes for a reference that was never attached.
jest.spyOn(ScrollView.prototype, 'getScrollableNode').mockReturnValue(1);
