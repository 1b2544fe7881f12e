import { render, waitFor } from '@testing-library/react-native';
import { reportError } from '@/device/crashReports';
import { lazyScreen } from './lazyScreen';

jest.mock('@/device/crashReports');
jest.mock('./ScreenFailure', () => ({ ScreenFailure: 'ScreenFailure' }));

test('a screen whose file throws on a phone shows its failure, and is reported', async () => {
  const fault = new Error('A native module is missing.');
  const Screen = lazyScreen(() => Promise.reject(fault));
  const view = render(<Screen />);

  await waitFor(() => expect(view.toJSON()).toMatchObject({ type: 'ScreenFailure' }));
  expect(reportError).toHaveBeenCalledWith(fault);
});
