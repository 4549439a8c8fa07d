import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { ModalIds } from '@/foundation/constants';
import { setGeofenceReturnLocation, showModal } from '@/state/app-slices';
import { selectGeofenceReturnLocation } from '@/state/selectors/app-ui';
import { selectLocationName, selectLocationPolicy } from '@/state/selectors/content';
import { AFTER_HOURS_POLICY } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** The user has reached a closed branch to return the car, and asked what to do: shows it until they have read it. */
export function useGeofenceReturn() {
  const branchId = useAppSelector(selectGeofenceReturnLocation);
  const branchName = useAppSelector(selectLocationName(branchId));
  const policy = useAppSelector(selectLocationPolicy(branchId, AFTER_HOURS_POLICY));

  const isAsked = useIsFocused() && branchId !== '';
  useEffect(() => {
    if (isAsked) showModal(ModalIds.geofenceReturnInstructionModal);
  }, [isAsked]);

  return {
    geofenceReturnLocationName: branchName,
    geofenceReturnLocationAfterHourPolicy: policy?.policy_text ?? '',
    forgetGeofenceReturn: () => setGeofenceReturnLocation(''),
  };
}
