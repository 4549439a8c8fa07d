// Filled next.
import { ScrollView, View } from 'react-native';

import { JoinNowFooter } from '@/components/JoinNowFooter/JoinNowFooter';
import { QuickStart } from '@/components/QuickStart/QuickStart';
import { QuickStartModals } from '@/components/QuickStart/QuickStartModals';
import { RentalInfo } from '@/components/RentalInfo/RentalInfo';
import { StartReservation } from '@/components/StartReservation/StartReservation';
import { LocalDeals } from '@/components/WeekendSpecial/LocalDeals';
import { WelcomeBanner } from '@/components/WelcomeBanner/WelcomeBanner';
import { ModalAwareAccessibleView } from '@/design-system/components/modal-aware-view';
import { dashboardStyles, DashboardTestIDs } from './styles';
import { useDashboard } from './useDashboard';

/** Who am I, what is booked, and what do I do next. */
export function Dashboard() {
  const {
    showNotificationPrompt,
    requestNotificationAndLocationPermissions,
    refreshDashboard,
    showDealsModal,
  } = useDashboard();

  return (
    <View style={dashboardStyles.screen}>
      <ModalAwareAccessibleView style={dashboardStyles.screen} testID={DashboardTestIDs.Dashboard_Container}>
        <ScrollView stickyHeaderIndices={[2]}>
          <WelcomeBanner />
          <RentalInfo
            showNotificationPrompt={showNotificationPrompt}
            getUpdateSectionContinueClicked={requestNotificationAndLocationPermissions}
          />
          <StartReservation />
          <QuickStart />
          <LocalDeals showDealsModal={showDealsModal} />
          <JoinNowFooter />
        </ScrollView>
      </ModalAwareAccessibleView>
      <QuickStartModals onDismiss={refreshDashboard} />
    </View>
  );
}
