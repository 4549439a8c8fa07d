/*
 * Renders the top of the confirmation page: title, booking number, car, pickup date and the
 * buttons for what can be done next. Whether check-in is open comes from the store, while whether
 * it is done comes from the caller as a prop; together they decide on headings and buttons. The
 * actions themselves are callbacks from the caller, except for the rating, which opens its modal
 * from here.
 */
import { View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ClockText } from '@/client-library/records';
import { RentalInfoWithImage } from '@/components/RentalInfoWithImage';
import { Button, Text } from '@/design-system';
import { useTextSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { formatLongDate } from '@/foundation/dates';
import { formattedCarImage, formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { selectSessionIsCheckInEligible } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import type { RentedClass } from '../useCheckedInAwareData';
import { ModifyCancelButton } from './ModifyCancelButton';
import { RatingBanner } from './RatingBanner';
import { confirmationHeaderTestIds as testIds, styles } from './styles';

interface ConfirmationHeaderProps {
  /**
   * ReservationConfirmation builds this from the hook's rental and the number in the session. All
   * fields are optional, so the header has to render without a car or a time.
   */
  reservationData: {
    carClassDetails?: RentedClass;
    /** Local: "2024-05-10T09:30". */
    pickUpTime?: ClockText;
    confirmationNumber?: string;
  };
  isCheckedIn: boolean;
  /**
   * Two buttons share this handler: the one that begins check-in when the booking is eligible, and
   * the one that views the confirmation once it is checked in.
   */
  handleNavigateToCheckIn: () => void;
  handleAddToCalendar: () => void;
  handleStartAnotherReservation: () => void;
  /**
   * While true, the button for another reservation shows its loading state; the other buttons are
   * not affected.
   */
  isStartingAnotherReservation: boolean;
  isRatingBannerVisible: boolean;
  onDismissPress: () => void;
}

/** The booking stands: its number, its car, and what comes next. */
export function ConfirmationHeader({
  reservationData: { carClassDetails, pickUpTime = '', confirmationNumber },
  isCheckedIn,
  handleNavigateToCheckIn,
  handleAddToCalendar,
  handleStartAnotherReservation,
  isStartingAnotherReservation,
  isRatingBannerVisible,
  onDismissPress,
}: ConfirmationHeaderProps) {
  // This is independent of isCheckedIn. Each flag controls its own button, so neither branch may
  // assume that the other one is off.
  const isCheckInEligible = useAppSelector(selectSessionIsCheckInEligible);
  // With large text the title loses the style that sets it beside the picture.
  const { isTextLarge } = useTextSize();
  // This title gives way to an empty one when check-in is open, because the block above the car
  // then carries the heading and the page would otherwise have two.
  const title = tx(
    isCheckedIn ? 'confirmation_header_title_checked_in' : 'confirmation_header_title_first_line',
  );
  // The picture is taken from the list of images first; the single image is used if that yields
  // nothing. A car without a make and model text puts an empty string into its sentence, and a
  // missing pickup time reaches formatLongDate as an empty string.
  return (
    <View style={styles.header}>
      {isCheckInEligible && (
        <View style={styles.checkIn} testID={testIds.checkIn}>
          <Text variant="headingXl" accessibilityRole="header">
            {tx('confirmation_header_title_first_line_check_in_eligible')}
          </Text>
          <Text>{tx('confirmation_header_below_title_text_check_in_eligible')}</Text>
        </View>
      )}
      <RentalInfoWithImage
        title={isCheckInEligible ? '' : title}
        titleFlexStyle={!isTextLarge && styles.besidePicture}
        subtitle={tx('confirmation_header_confirmation_number_title')}
        confirmationNumberText={confirmationNumber}
        carClass={tx(
          'reservation_car_class_make_model_title',
          null,
          { make_model: carClassDetails?.make_model_or_similar_text ?? '' },
          true,
        )}
        image={formattedImage(carClassDetails?.images) || formattedCarImage(carClassDetails?.image)}
        checkedIn={isCheckedIn}
        testID={testIds.rentalInfo}
      />
      <View style={styles.actions}>
        <Text flexStyle={styles.pickup} testID={testIds.pickup}>
          {tx('confirmation_email_message')}{' '}
          <Text variant="bodyBold">
            {tx('confirmation_pickup_date_message', null, { date: formatLongDate(pickUpTime) }, true)}
          </Text>
        </Text>
        {isCheckInEligible && (
          <Button
            width="100%"
            label={tx('check_in_cta')}
            onPress={handleNavigateToCheckIn}
            testID={testIds.checkInButton}
          />
        )}
        {isCheckedIn && (
          <Button
            width="100%"
            label={tx('check_in_view_confirmation_cta')}
            onPress={handleNavigateToCheckIn}
            testID={testIds.viewCheckIn}
          />
        )}
        <ModifyCancelButton handleAddToCalendar={handleAddToCalendar} testID={testIds.modifyCancel} />
        <Button
          variant="secondary"
          width="100%"
          label={tx('start_another_res_cta')}
          loading={isStartingAnotherReservation}
          onPress={handleStartAnotherReservation}
          testID={testIds.startAnother}
        />
        {isRatingBannerVisible && (
          <RatingBanner onRatePress={askToLeaveApp} onDismissPress={onDismissPress} />
        )}
      </View>
    </View>
  );
}

/**
 * Pressing to rate does not leave the app by itself: it opens the modal that asks first.
 * Dismissing the banner is a separate path, through the caller's onDismissPress.
 */
function askToLeaveApp(): void {
  // The press is tracked before the modal opens, so it counts even if the person then decides to
  // stay.
  trackActionForAdobe({ action: AnalyticsAction.androidAppRating });
  showModal(ModalIds.leavingAppForRating);
}
