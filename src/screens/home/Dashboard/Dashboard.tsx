import { ScrollView, View } from 'react-native';

import { QuickStart } from '@/components/QuickStart/QuickStart';
import { StartReservation } from '@/components/StartReservation/StartReservation';
import { ModalAwareAccessibleView } from '@/design-system/components/modal-aware-view';
import { JoinNowFooter } from '../JoinNowFooter/JoinNowFooter';
import { RentalInfo } from '../RentalInfo/RentalInfo';
import { LocalDeals } from '../WeekendSpecial/LocalDeals';
import { WelcomeBanner } from '../WelcomeBanner/WelcomeBanner';
import { DashboardModals } from './DashboardModals';
import { DashboardToasts } from './DashboardToasts';
import { NotificationPrompt } from './NotificationPrompt';
import { dashboardStyles, DashboardTestIDs } from './styles';
import { useDashboard } from './useDashboard';

/** The third card stays in view while the others scroll under it. */
const pinned = [2];

/** Who am I, what is booked, and what do I do next. */
export function Dashboard() {
  const { permissions, modals } = useDashboard();
  const { scrollRef, showNotificationPrompt, requestNotificationAndLocationPermissions } = permissions;

  return (
    <View style={dashboardStyles.screen}>
      <ModalAwareAccessibleView style={dashboardStyles.screen} testID={DashboardTestIDs.Dashboard_Container}>
        <ScrollView ref={scrollRef} stickyHeaderIndices={pinned}>
          <WelcomeBanner />
          <RentalInfo
            showNotificationPrompt={showNotificationPrompt}
            getUpdateSectionContinueClicked={requestNotificationAndLocationPermissions}
          />
          <StartReservation />
          <QuickStart />
          {showNotificationPrompt && (
            <NotificationPrompt onContinueClicked={requestNotificationAndLocationPermissions} />
          )}
          <LocalDeals showDealsModal={modals.showDealsModal} />
          <JoinNowFooter />
        </ScrollView>
      </ModalAwareAccessibleView>
      <DashboardToasts />
      <DashboardModals
        {...modals}
        onRequestBackgroundPermission={permissions.onRequestBackgroundPermission}
      />
    </View>
  );
}
