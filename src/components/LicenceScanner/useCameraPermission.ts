/*
 * Finds out whether the camera may be used, requesting permission if it is not yet granted. The
 * outcome has three values inside, so that a refusal brings up the prompt while an error is just
 * logged; callers see true or false.
 */
import { ModalIds } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { useIsMounted } from '@/hooks/useIsMounted';
import { getPermission, requestPermission } from '@/platform/permissions';
import { showModal } from '@/state/app-slices';

/** Asks for the camera, and tells people who refuse where they can change that. */
export function useCameraPermission() {
  const isMounted = useIsMounted();

  const hasCameraPermission = async (): Promise<boolean> => {
    const answer = await askForCamera();
    // The page may be gone by the time people answer, and the prompt would then turn up somewhere
    // else.
    if (answer === 'refused' && isMounted.current) showModal(ModalIds.enableCameraPermission);
    return answer === 'granted';
  };
  return { hasCameraPermission };
}

async function askForCamera(): Promise<'granted' | 'refused' | 'failed'> {
  try {
    const known = await getPermission('camera');
    // A permission that is already granted is not requested again.
    const { status } = known.status === 'granted' ? known : await requestPermission('camera');
    return status === 'granted' ? 'granted' : 'refused';
  } catch (error) {
    kmLogError(
      LogType.Permission,
      'Something went wrong while requesting camera permission',
      reasonOf(error),
    );
    // Errors end here, so `hasCameraPermission` answers false instead of rejecting.
    return 'failed';
  }
}
