/*
 * Draws the part of the review that holds the branch, the times and the car, with the notices that
 * belong to them. What it shows is read from the store, while what a press does comes from the
 * parent as handlers. A one-way rental gets a second location row, and the upgrade card follows
 * the vehicle card if there is an upgrade to offer.
 */
import { Banner } from '@/components/Banner';
import { ContractBanner } from '@/components/ContractBanner';
import { PointsExpiryBanner } from '@/components/PointsExpiryBanner';
import { ReservationDateTimePicker } from '@/components/ReservationDateTimePicker';
import { ReservationSection } from '@/design-system/components/sections';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectShouldRemindOfExpiry } from '@/state/selectors/points-expiry';
import {
  selectContractDetails,
  selectIsPromotionApplicable,
  selectUpgradeCarClassDetails,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { useIsTruckLocation } from './booking-facts';
import { RNRLocationPicker } from './RNRLocationPicker';
import { RNRUpgradeCard } from './RNRUpgradeCard';
import { RNRVehicleCard } from './RNRVehicleCard';
import { ReviewAndReserveTestIDs } from './styles';

/**
 * The parent spreads the whole result of useReviewAndReserve into this section, so these names
 * must match the names that hook returns.
 */
interface RentalSectionProps {
  /**
   * Both the pickup row and the return row get this handler. It takes no argument, so it isn't
   * told which of the two was pressed.
   */
  handlePressLocationPicker: () => void;
  handlePressDateTimePicker: () => void;
  handleEditCarClass: () => void;
  handleUpgradeVehicle: () => void;
}

/** Where, when, and with which car. */
export function RentalSection(actions: RentalSectionProps) {
  const { oneWayRental, pickUpTime, returnTime, isUpgradePossible } =
    useAppSelector(selectReservationSession);
  // Both parts are needed: with the flag set but an empty list of upgrades, this is false. Boolean
  // turns a missing flag into false. The vehicle card and the upgrade card share the value, so
  // they can't disagree.
  const hasUpgradeClass =
    useAppSelector(selectUpgradeCarClassDetails).length > 0 && Boolean(isUpgradePossible);
  const isReminded = useAppSelector(selectShouldRemindOfExpiry);
  const isTruckLocation = useIsTruckLocation();
  return (
    <ReservationSection title={tx('reservation_line_item_rental_title')}>
      {isReminded && !isTruckLocation && (
        <PointsExpiryBanner
          textKey="redemption_close_to_expiration_banner"
          modalId={ModalIds.loyaltyPointsExpirationRNR}
        />
      )}
      <ContractBanner tellsOfEmails testID={ReviewAndReserveTestIDs.promotion} />
      <ContractNotice />
      <RNRLocationPicker
        title={tx(
          oneWayRental ? 'rental_section_title_pickup_location' : 'reservation_review_location_section_title',
        )}
        onPressLocationOrDate={actions.handlePressLocationPicker}
        testID={ReviewAndReserveTestIDs.pickupLocation}
      />
      {oneWayRental && (
        <RNRLocationPicker
          isReturnLocation
          title={tx('rental_section_title_return_location')}
          onPressLocationOrDate={actions.handlePressLocationPicker}
          testID={ReviewAndReserveTestIDs.returnLocation}
        />
      )}
      <ReservationDateTimePicker
        pickUpTime={pickUpTime}
        returnTime={returnTime}
        onPressLocationOrDate={actions.handlePressDateTimePicker}
      />
      <RNRVehicleCard onPress={actions.handleEditCarClass} isUpgradePossible={hasUpgradeClass} />
      {hasUpgradeClass && <RNRUpgradeCard handleUpgradeVehicle={actions.handleUpgradeVehicle} />}
    </ReservationSection>
  );
}

/** Some companies hear of each change of a booking. */
function ContractNotice() {
  const contract = useAppSelector(selectContractDetails);
  const isApplicable = useAppSelector(selectIsPromotionApplicable);
  // A contract that asks for notification but doesn't apply to this booking shows nothing. The
  // check of the name also guards the message, which is built around it. The return stands after
  // both selectors because hooks must run on each render.
  if (!contract.contract_name || !isApplicable || !contract.third_party_notification) return null;
  return (
    <Banner
      iconName="mail"
      message={tx(
        'review_contract_notification_banner_modify_title',
        null,
        { contract_name: contract.contract_name },
        true,
      )}
    />
  );
}
