/*
 * Runs the switch for signing in with biometrics. It asks the phone what is available on mount and
 * again on each return to the app, then derives from the answers whether the row is offered, which
 * texts it carries and whether it may be switched on. The choice itself is kept by
 * useAutoSaveLocallyToggle.
 */
import { useEffect, useState } from 'react';

import { biometricsSignInAction, trackActionForAdobe } from '@/analytics';
import { checkIfBiometricIsBlocked } from '@/foundation/device';
import { getStorageBoolean } from '@/foundation/storage';
import { onReturnToApp } from '@/hooks/return-to-app';
import { tx } from '@/localization';
import {
  BiometricsOption,
  getBiometricOptionsAvailable,
  isBiometricEnrolled,
  type BiometricsKind,
} from '@/services/biometrics';
import { defaultCatcher } from '@/services/errors';
import { useAutoSaveLocallyToggle } from './useAutoSaveLocallyToggle';

/**
 * Read in three states: null means never answered, so there is no offer, while true and false both
 * count as an answer. Switching off stores false, and so the row stays.
 */
const KEY = 'hasOptedInBiometricSignIn';

const fingerTexts = {
  title: 'settings_security_row_touch_id_title',
  description: 'settings_security_row_touch_id_detail_title',
} as const;

/** Also for a phone that can do neither by now: the switch is there for the choice that was made. */
const fingerOrFaceTexts = {
  title: 'biometrics_signin_title',
  description: 'biometrics_signin_tooltip',
} as const;

/** Offered to those who have once answered whether they want to sign in so. */
export function useBiometricSwitch() {
  const [option, setOption] = useState<BiometricsKind>(BiometricsOption.none);
  const [isEnrolled, setIsEnrolled] = useState(false);
  const [isOffered, setIsOffered] = useState(false);

  useEffect(() => {
    const check = async () => {
      // If one of the three checks fails, none of the states below is touched and the earlier
      // values stay.
      const [available, enrolled, isBlocked] = await Promise.all([
        getBiometricOptionsAvailable(),
        isBiometricEnrolled(),
        checkIfBiometricIsBlocked(),
      ]);
      setOption(available);
      setIsEnrolled(enrolled);
      setIsOffered(getStorageBoolean(KEY) !== null && !isBlocked);
    };
    const checkQuietly = () => void check().catch(defaultCatcher('the check of biometrics'));
    checkQuietly();
    // The error sends people to the phone's settings to add a finger.
    return onReturnToApp(checkQuietly);
  }, []);

  // The error only stops switching on. Someone who removed their last fingerprint can still switch
  // off.
  const { toggleStatus, setAutoSaveToggle } = useAutoSaveLocallyToggle({
    storageKey: KEY,
    error: isEnrolled ? undefined : tx('biometrics_signin_not_configured'),
  });
  // A kind without an entry in the table, which may be so for none, is simply not reported.
  const track = (event: 'on' | 'off' | 'tooltip') => {
    const action = biometricsSignInAction[option]?.[event];
    if (action) trackActionForAdobe({ action });
  };

  return {
    isOffered,
    isOn: toggleStatus,
    ...(option === BiometricsOption.fingerprint ? fingerTexts : fingerOrFaceTexts),
    toggle: (isOn: boolean) => {
      track(isOn ? 'on' : 'off');
      setAutoSaveToggle(isOn);
    },
    trackTooltip: () => track('tooltip'),
  };
}
