import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { Loader, Screen, TopSafeAreaView } from '@/design-system';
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
    <Screen
      header={<TopSafeAreaView />}
      contentStyle={ViewStyle.centered}
      modals={<DefaultErrorModal modalId={ModalIds.pageNotFound} onPressClose={leave} />}
    >
      <Loader />
    </Screen>
  );
}

function leave(): void {
  if (!isNavigationReady()) return;
  hideModal(ModalIds.pageNotFound);
  dismissToDashboard();
}
