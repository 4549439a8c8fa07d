/*
 * Finds out which kind of biometrics the phone offers and derives the pictures, texts and
 * analytics of the question from it. Both buttons and the back key end in answer, which stores the
 * choice and then completes the sign-in.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { biometricsOptInCta, biometricsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { setStorageBoolean } from '@/foundation/storage';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { BiometricsOption, getBiometricOptionsAvailable, type BiometricsKind } from '@/services/biometrics';
import { defaultCatcher } from '@/services/errors';
import { useSignInSuccess } from '../useSignInSuccess';
import { biometricsTitleByOption } from './styles';

const { combo, facialRecognition, fingerprint, none } = BiometricsOption;

export function useBiometrics() {
  const { handleSignInSuccess } = useSignInSuccess();
  // Stays none until the lookup ends, and also when it fails.
  const [option, setOption] = useState<BiometricsKind>(none);
  useEffect(() => {
    getBiometricOptionsAvailable().then(setOption, defaultCatcher('getBiometricOptionsAvailable'));
  }, []);

  useFocusEffect(
    useCallback(() => {
      // Runs again when the lookup changes the option, so the view is reported with the kind
      // found. Kinds without an entry are not reported.
      const customState = biometricsState[option];
      if (customState) trackStateForAdobe({ state: 'custom', customState });
    }, [option]),
  );

  const answer = useOneAtATime((isWanted: boolean) => {
    // Stored first, so the choice is in place when the sign-in goes on.
    setStorageBoolean('hasOptedInBiometricSignIn', isWanted);
    return handleSignInSuccess();
  });
  // Builds a handler for each button. A missing analytics entry skips the report, never the
  // answer.
  const press = (name: 'enable' | 'notNow') => () => {
    const action = biometricsOptInCta[option]?.[name];
    if (action) trackActionForAdobe({ action });
    void answer(name === 'enable');
  };

  // Going back counts as a no, without a report. Returning true marks the key as handled, so the
  // default step back does not happen too.
  useNativeBackHandler(true, () => {
    void answer(false);
    return true;
  });

  // Every kind except fingerprint, combo and none included, gets the face subtitle.
  return {
    biometricsTitle: biometricsTitleByOption[option],
    biometricsSubtitle: option === fingerprint ? 'fingerprint_signin_two' : 'faceid_signin_subtitle',
    showComboImage: option === combo,
    showFaceImage: option === facialRecognition || option === combo,
    showFingerPrintImage: option === fingerprint || option === combo,
    handleNotNowPress: press('notNow'),
    handleEnablePress: press('enable'),
  } as const;
}
