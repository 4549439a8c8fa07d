import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { isBackgroundTimeExpired } from '@/hooks/profile-lock';
import { Redirect } from '@/navigation';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setRenderConfirmPassword } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { ConfirmPasswordForm } from '../ConfirmPassword/ConfirmPasswordForm';
import { MemberProfile } from './MemberProfile';
import { useBackgroundLock } from './useBackgroundLock';

/**
 * The member's own page. The menu builds it together with the dashboard, for guests too: it watches how long the app is
 * away from then on, and draws itself when somebody looks.
 */
export function ProfileScreen() {
  useBackgroundLock();
  const isLocked = useAppSelector(selectRenderConfirmPassword);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const [isDrawn, setIsDrawn] = useState(false);

  useFocusEffect(
    useCallback(() => {
      // After a restart only the time tells that the profile is locked. Nothing may show before this.
      if (isBackgroundTimeExpired()) setRenderConfirmPassword(true);
      setIsDrawn(true);
    }, []),
  );

  if (!isDrawn) return null;
  if (isLocked) return <ConfirmPasswordForm />;
  return isSignedIn ? <MemberProfile /> : <Redirect pathname={RouteConstants.dashboard} />;
}
