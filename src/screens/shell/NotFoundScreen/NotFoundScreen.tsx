import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { Loader, Screen, TopSafeAreaView } from '@/design-system';
import { ViewStyle } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { dismissToDashboard } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { setDeeplinkLoading } from '@/state/slices/account';

/** For addresses that the app doesn't have. */
export function NotFoundScreen() {
  useFocusEffect(
    useCallback(() => {
      // A link led here, so nobody else takes its cover away.
      setDeeplinkLoading(false);
      showModal(ModalIds.defaultError);
    }, []),
  );
  return (
    <Screen header={<TopSafeAreaView />} contentStyle={ViewStyle.centered} onErrorClosed={dismissToDashboard}>
      <Loader />
    </Screen>
  );
}
