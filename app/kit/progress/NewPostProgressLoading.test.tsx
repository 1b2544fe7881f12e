import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';
import { NewPostProgressLoading } from './NewPostProgressLoading';

test('VoiceOver tells how the sending went, since the card goes by itself', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const card = render(<NewPostProgressLoading loading postAction="schedule" />);
  announce.mockClear();
  card.rerender(<NewPostProgressLoading loading={false} failures="Refused" postAction="schedule" />);

  expect(announce.mock.calls).toEqual(isIOS ? [['Failed to schedule\nYour Post failed to get scheduled.']] : []);
});
