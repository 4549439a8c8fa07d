import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/design-system';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ViewStyle } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { dismissToDashboard, isNavigationReady } from '@/navigation';
import { hideModal, showModal } from '@/state/app-slices';
import { setDeeplinkLoading } from '@/state/slices/account';

/** For addresses that the app doesn't have. */
export function NotFoundScreen() {
  useFocusEffect(
    useCallback(() => {
      // A link led here, so nobody else takes its cover away.
      setDeeplinkLoading(false);
      showModal(ModalIds.pageNotFound);
    }, []),
  );
  return (
    <SafeAreaView style={ViewStyle.centered}>
      <Loader />
      <DefaultErrorModal modalId={ModalIds.pageNotFound} onPressClose={leave} />
    </SafeAreaView>
  );
}

function leave(): void {
  if (!isNavigationReady()) return;
  hideModal(ModalIds.pageNotFound);
  dismissToDashboard();
}
