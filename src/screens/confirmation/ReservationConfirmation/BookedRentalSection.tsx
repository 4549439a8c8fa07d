/*
 * Renders the part of a confirmed booking that tells where, when and with which car. Times and
 * extras come in as props from the caller, while the branches and the state of the rental are read
 * from the store. A one-way rental gets a second location block for the return; otherwise a single
 * block under a neutral title serves for both ends.
 */
import type { Branch } from '@/client-library/records';
import { ContractBanner } from '@/components/ContractBanner';
import { ReservationDateTimePicker } from '@/components/ReservationDateTimePicker';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { RentalStateValues } from '@/state/constants/booking';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { ConfirmationCarClass } from './sections/ConfirmationCarClass';
import { ConfirmationLocation } from './sections/ConfirmationLocation';
import { LimitedInventoryConfirmationBanner } from './sections/LimitedInventoryConfirmationBanner';
import { ReservationConfirmationTestIDs } from './styles';
import type { CheckedInAwareData } from './useCheckedInAwareData';
import { callBranch, openBranch } from './ways';

/** Where, when, and with which car. */
export function BookedRentalSection({
  pickUpTime,
  returnTime,
  formattedExtras,
}: Pick<CheckedInAwareData, 'pickUpTime' | 'returnTime' | 'formattedExtras'>) {
  const { oneWayRental, locationDetails, returnLocationDetails, rentalState, hasLimitedOrADAEquipment } =
    useAppSelector(selectReservationSession);
  // The group is missing when nothing was selected, in which case the banner gets an empty list.
  const selected = getFormattedExtrasData(formattedExtras).find(({ type }) => type === 'selected');
  // Either reason is enough for the banner: the rental still pending confirmation, or equipment
  // that is limited or adaptive.
  const isUncertain = rentalState === RentalStateValues.PENDING_CONFIRMATION || hasLimitedOrADAEquipment;
  return (
    <ReservationSection title={tx('rental_section_title_rental')}>
      {isUncertain && <LimitedInventoryConfirmationBanner selectedExtras={selected?.data ?? []} />}
      <ContractBanner isBooked tellsOfEmails testID={ReservationConfirmationTestIDs.promotion} />
      <ConfirmationLocation
        title={tx(
          oneWayRental
            ? 'reservation_confirmation_location_section_pickup_title'
            : 'reservation_review_location_section_title',
        )}
        {...waysTo(locationDetails)}
        testID={ReservationConfirmationTestIDs.pickupLocation}
      />
      {oneWayRental && (
        <ConfirmationLocation
          isOneWayReturn
          title={tx('reservation_confirmation_location_section_return_title')}
          {...waysTo(returnLocationDetails)}
          testID={ReservationConfirmationTestIDs.returnLocation}
        />
      )}
      <ReservationDateTimePicker pickUpTime={pickUpTime} returnTime={returnTime} />
      <ConfirmationCarClass />
    </ReservationSection>
  );
}

/**
 * Both handlers are built even while the branch is not known; they then pass an empty string on.
 * Only the first phone of the branch is used for calling.
 */
const waysTo = (branch?: Partial<Branch>) => ({
  handlePressLocation: () => openBranch(branch?.id ?? ''),
  handleCallLocation: () => callBranch(branch?.phones?.[0]?.formatted_phone_number ?? ''),
});
