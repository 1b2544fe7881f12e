import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';
import { FieldNotes } from './FieldNotes';

test("an error is spoken once: by Android's live region, and on an iPhone by an announcement", () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<FieldNotes errorId="error" counter="0/9" />);
  screen.rerender(<FieldNotes errorId="error" counter="10/9" error="Too long" />);
  screen.rerender(<FieldNotes errorId="error" counter="11/9" error="Too long" />);

  expect(screen.getByText('Too long').props['aria-live']).toBe('polite');
  expect(announce.mock.calls).toEqual(isIOS ? [['Too long']] : []);
});
