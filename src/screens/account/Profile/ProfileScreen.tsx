import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { isBackgroundTimeExpired } from '@/hooks/profile-lock';
import { Redirect } from '@/navigation';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { selectHasMember } from '@/state/session-gate';
import { setRenderConfirmPassword } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { ConfirmPasswordForm } from '../ConfirmPassword/ConfirmPasswordForm';
import { MemberProfile } from './MemberProfile';

/** The member's own page. The menu builds it together with the dashboard, so it draws itself when somebody looks. */
export function ProfileScreen() {
  const isLocked = useAppSelector(selectRenderConfirmPassword);
  const hasMember = useAppSelector(selectHasMember);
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
  return hasMember ? <MemberProfile /> : <Redirect pathname={RouteConstants.dashboard} />;
}
