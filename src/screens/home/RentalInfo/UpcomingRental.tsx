/*
 * Draws the card of the next trip from what useUpcomingRental supplies: a check-in title or badge,
 * the car, the place and date, and the buttons. The hook brings texts, flags and handlers ready
 * for use, so this component merely picks which parts appear. The request for permissions comes
 * last and is steered by the props, not by the trip.
 */
import { View } from 'react-native';

import { LocationDateInfo } from '@/components/LocationDateInfo';
import { RentalInfoWithImage } from '@/components/RentalInfoWithImage';
import { Button, CheckedInBadge, Text } from '@/design-system';
import { reservationMethodOfPickup } from '@/foundation/constants';
import { tx } from '@/localization';
import { GetUpdateSection } from './GetUpdateSection';
import type { RentalInfoProps } from './RentalInfo';
import {
  CheckedInButtonTestID,
  CheckInButtonTestID,
  CheckInTitleTestID,
  DirectionsToTerminalButtonTestID,
  GetDirectionsButtonTestID,
  styles,
  UpcomingReservationTestID,
  ViewDetailsButtonTestID,
} from './styles';
import { useUpcomingRental } from './useUpcomingRental';

/** The next trip: when and where, and what to do about it now. */
export function UpcomingRental({ showNotificationPrompt, getUpdateSectionContinueClicked }: RentalInfoProps) {
  const trip = useUpcomingRental();
  // Without a confirmation number there is no trip to show. The request for permissions goes away
  // with the card, even when showNotificationPrompt is true.
  if (!trip.confirmationNumber) return null;

  // These two flags decide the title, the badge and the order of importance of the buttons. When
  // check-in is open, its button is the primary one and the details become secondary; after
  // check-in the view of the confirmation takes that place; when neither holds, the details are
  // primary.
  const { isCheckInEligible, checkedIn } = trip;
  // Delivery changes just the title above the place and date. A trip without a method of pick-up
  // counts as a pick-up.
  const isDelivered = trip.methodOfPickUp?.type === reservationMethodOfPickup.DELIVER;
  // The check-in button and the one for the confirmation call the same navigateToCheckIn; they
  // differ in label and test ID. Directions to the terminal appear only if the hook says that
  // there are some, whereas details and directions to the place are there for each trip.
  return (
    <View testID={UpcomingReservationTestID}>
      {isCheckInEligible && (
        <View testID={CheckInTitleTestID} style={styles.checkInTitle}>
          <Text variant="headingXl" accessibilityRole="header">
            {tx('dashboard_upcoming_rental_cell_check_in_title')}
          </Text>
          <Text>{tx('dashboard_upcoming_rental_cell_check_in_text')}</Text>
        </View>
      )}
      {checkedIn && (
        <View style={styles.badge}>
          <CheckedInBadge />
        </View>
      )}
      <RentalInfoWithImage
        title={tx('dashboard_upcoming_rental_cell_title_upcoming')}
        titleTextVariant="headingMdBold"
        subtitle={tx('dashboard_upcoming_rental_cell_confirmation_title')}
        subtitleTextVariant="bodyBold"
        confirmationNumberText={trip.confirmationNumber}
        confirmationNumberTextVariant="body"
        carClass={trip.modelSimilarText}
        image={trip.image}
      />
      <LocationDateInfo
        title={tx(
          isDelivered
            ? 'dashboard_upcoming_rental_cell_delivery_title'
            : 'dashboard_upcoming_rental_cell_pickup_title',
        )}
        location={trip.locationName}
        locationIcon={trip.locationIcon}
        onLocationPress={trip.navigateToLocationDetails}
        date={trip.locationDate}
        textSize="body"
        style={styles.pickUp}
      />
      <View style={styles.buttons}>
        {isCheckInEligible && (
          <Button
            label={tx('check_in_cta')}
            width="100%"
            onPress={trip.navigateToCheckIn}
            testID={CheckInButtonTestID}
          />
        )}
        {checkedIn && (
          <Button
            label={tx('check_in_view_confirmation_cta')}
            width="100%"
            onPress={trip.navigateToCheckIn}
            testID={CheckedInButtonTestID}
          />
        )}
        <Button
          label={tx('dashboard_upcoming_rental_cell_view_details_title')}
          variant={isCheckInEligible || checkedIn ? 'secondary' : 'primary'}
          width="100%"
          onPress={trip.handleViewDetails}
          testID={ViewDetailsButtonTestID}
        />
        <Button
          label={tx('dashboard_upcoming_rental_cell_get_directions_title')}
          variant="secondary"
          width="100%"
          onPress={trip.handleGetDirections}
          testID={GetDirectionsButtonTestID}
        />
        {trip.hasTerminalDirections && (
          <Button
            label={tx('terminal_directions_title')}
            variant="secondary"
            width="100%"
            onPress={trip.navigateToDirectionsToTerminal}
            testID={DirectionsToTerminalButtonTestID}
          />
        )}
      </View>
      {showNotificationPrompt && <GetUpdateSection onPress={getUpdateSectionContinueClicked} />}
    </View>
  );
}
