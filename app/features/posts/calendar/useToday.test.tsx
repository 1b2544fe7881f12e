import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { TimeProvider } from '@/foundation/time';
import { useToday } from './useToday';

const wrapper = ({ children }: { children: ReactNode }) => (
  <TimeProvider timeZone="Europe/Berlin" language="en" weekStartsOnMonday>
    {children}
  </TimeProvider>
);

test('a phone that has slept over midnight shows the new day as soon as the user is back', () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-11T20:00:00Z') });
  const follow = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useToday, { wrapper });
  const evening = result.current;
  const comeBack = () => act(() => follow.mock.lastCall?.[1]('active'));

  comeBack();
  expect(result.current).toBe(evening);
  jest.setSystemTime(Date.parse('2026-03-12T06:00:00Z'));
  comeBack();
  expect(result.current.date()).toBe(12);
});
