import { useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { setReportUser } from '@/device/crashReports';

/** Crash reports name the user by these fields alone: the profile also holds the user's AI key. */
export function useReportUser() {
  const profile = useAppSelector(state => state.users.userProfile);

  useEffect(() => {
    if (profile) setReportUser({ id: profile.id, email: profile.email, username: profile.name });
  }, [profile]);
}
