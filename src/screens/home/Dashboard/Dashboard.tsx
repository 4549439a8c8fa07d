/*
 * Puts the cards of the home screen in order and connects them with the permissions and modals
 * that `useDashboard` provides. State and handlers come from that hook and flow down as props; the
 * cards reach the modals through it, as `LocalDeals` does with `showDealsModal`. Toasts and modals
 * are handed to `Screen` separately from the scrolling cards.
 */
import { QuickStart } from '@/components/QuickStart/QuickStart';
import { StartReservation } from '@/components/StartReservation/StartReservation';
import { Screen } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { JoinNowFooter } from '../JoinNowFooter/JoinNowFooter';
import { RentalInfo } from '../RentalInfo/RentalInfo';
import { LocalDeals } from '../WeekendSpecial/LocalDeals';
import { WelcomeBanner } from '../WelcomeBanner/WelcomeBanner';
import { DashboardModals } from './DashboardModals';
import { NotificationPrompt } from './NotificationPrompt';
import { DashboardTestIDs } from './styles';
import { useDashboard } from './useDashboard';

/** The third card stays in view while the others scroll under it. */
const scrollProps = { stickyHeaderIndices: [2] };

/** Who am I, what is booked, and what do I do next. */
export function Dashboard() {
  const { permissions, modals } = useDashboard();
  const { scrollRef, showNotificationPrompt, requestNotificationAndLocationPermissions } = permissions;

  // The order of the children matters: sticky indices count from zero, so 2 means
  // `StartReservation`, after the banner and the rental info. A card added or removed above it
  // calls for a new index. The notification prompt comes and goes below it and therefore shifts
  // nothing. `RentalInfo` and the prompt share one handler, so both ask for the same permissions.
  return (
    <Screen
      hasFields={false}
      scrollRef={scrollRef}
      scrollProps={scrollProps}
      // What other screens have done just before they led here.
      toasts={{
        [ToastIds.reservationCancelled]: tx('confirmation_reservation_was_canceled'),
        [ToastIds.postCheckInReservationCancelled]: tx('reservation_cancel_success_message'),
        [ToastIds.addedEventToCalendar]: tx('confirmation_header_calendar_toast_success'),
        [ToastIds.signedOut]: tx('member_signed_out'),
      }}
      modals={
        <DashboardModals
          {...modals}
          onRequestBackgroundPermission={permissions.onRequestBackgroundPermission}
        />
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
