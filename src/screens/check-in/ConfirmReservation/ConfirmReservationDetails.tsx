/*
 * Lays out the check-in step where the renter looks over the reservation before going on. One hook
 * supplies the texts, places, times and handlers, and this component decides which sections
 * appear. A new arrival time chosen further down goes back up through `onTimeSelected` to that
 * same hook. Leaving the step is tracked in two places: the press on the close button, and the
 * choice made in the dialog that follows.
 */
import { StyleSheet } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Separator, Text } from '@/design-system';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { formattedCarImage } from '@/foundation/images';
import { tx } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { YoungRenterFeeModal } from '../shared/modals/YoungRenterFeeModal';
import { DisclaimerMessage } from '../shared/payment/DisclaimerMessage';
import { PickupAndReturnDetails } from './PickupAndReturnDetails';
import { ReservationVehicleUpgrade } from './ReservationVehicleUpgrade';
import { useConfirmReservationDetails } from './useConfirmReservationDetails';
import { VehicleDetails } from './VehicleDetails';

/** The step of a check-in that shows the car, and where and when the rental begins and ends. */
export function ConfirmReservationDetails() {
  // The expiring licence warning, the car and the upgrade banner each depend on a value from here
  // and may be missing. Where there is no banner, a thin line takes its place, so the car stays
  // set apart from the pickup details either way.
  const details = useConfirmReservationDetails();
  // Without a car class the vehicle section is left out, while the rest of the step still shows.
  const { carClassDetails } = details;
  return (
    <CheckInStep
      title={details.headerTitle}
      step="confirmReservationDetails"
      closeModalId={ModalIds.checkInCloseConfirmReservationDetails}
      closeTracking={closeTracking}
      onClosePress={() => trackActionForAdobe({ action: AnalyticsAction.reservationDetailsHeaderClose })}
      hasDrawer
      buttons={{
        // Drops the promise, so the step can't wait for it or see it fail. Failures have to be
        // dealt with inside the hook's handler.
        handleOnContinuePress: () => void details.handleOnContinuePress(),
        analyticsAction: AnalyticsAction.reservationDetails,
      }}
      scrollProps={{ bounces: false, overScrollMode: 'never' }}
      contentStyle={styles.content}
      modals={<YoungRenterFeeModal {...details.feeModal} />}
    >
      <Text variant="headingXl" accessibilityRole="header">
        {details.detailsTitle}
      </Text>
      {details.isDlExpiringDuringReservation && (
        <DisclaimerMessage>
          <Text variant="bodySm">
            <Text variant="bodySmBold">{tx('check_in_confirm_arrival_expiring_dl_text_1')}</Text>{' '}
            {tx('check_in_confirm_arrival_expiring_dl_text_2')}
          </Text>
        </DisclaimerMessage>
      )}
      {carClassDetails && (
        <VehicleDetails
          title={tx('check_in_confirm_pickup_vehicle_label')}
          name={carClassDetails.name}
          makeModel={carClassDetails.make_model_or_similar_text}
          image={formattedCarImage(carClassDetails.image)}
        />
      )}
      {details.shouldShowUpgradeBanner ? <ReservationVehicleUpgrade /> : <Separator style={styles.divider} />}
      <PickupAndReturnDetails
        pickupLocation={details.pickupLocation}
        returnLocation={details.returnLocation}
        pickupTime={details.pickupDateTime}
        returnTime={details.returnDateTime}
        methodOfPickup={details.methodOfPickup}
        onTimeSelected={details.onNewReservationTimePicked}
      />
    </CheckInStep>
  );
}

/**
 * One action for each way out of the close dialog: leaving, resuming and calling. It stands below
 * the component, which works because it is read when rendering, after the whole module has run.
 */
const closeTracking = {
  trackAbandonAction: AnalyticsAction.reservationDetailsExitModalExit,
  trackResumeAction: AnalyticsAction.reservationDetailsExitModalContinue,
  trackCallUsAction: AnalyticsAction.reservationDetailsExitModalCallUs,
};

const styles = StyleSheet.create({
  content: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  divider: { height: Strokes.hairline, backgroundColor: Colors.loyaltySilver },
});
