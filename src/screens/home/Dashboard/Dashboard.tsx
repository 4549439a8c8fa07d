import { QuickStart } from '@/components/QuickStart/QuickStart';
import { StartReservation } from '@/components/StartReservation/StartReservation';
import { Screen } from '@/design-system';
import { JoinNowFooter } from '../JoinNowFooter/JoinNowFooter';
import { RentalInfo } from '../RentalInfo/RentalInfo';
import { LocalDeals } from '../WeekendSpecial/LocalDeals';
import { WelcomeBanner } from '../WelcomeBanner/WelcomeBanner';
import { DashboardModals } from './DashboardModals';
import { DashboardToasts } from './DashboardToasts';
import { NotificationPrompt } from './NotificationPrompt';
import { DashboardTestIDs } from './styles';
import { useDashboard } from './useDashboard';

/** The third card stays in view while the others scroll under it. */
const scrollProps = { stickyHeaderIndices: [2] };

/** Who am I, what is booked, and what do I do next. */
export function Dashboard() {
  const { permissions, modals } = useDashboard();
  const { scrollRef, showNotificationPrompt, requestNotificationAndLocationPermissions } = permissions;

  return (
    <Screen
      hasFields={false}
      scrollRef={scrollRef}
      scrollProps={scrollProps}
      modals={
        <>
          <DashboardToasts />
          <DashboardModals
            {...modals}
            onRequestBackgroundPermission={permissions.onRequestBackgroundPermission}
          />
        </>
      }
      testID={DashboardTestIDs.Dashboard_Container}
    >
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
    </Screen>
  );
}
