/*
 * Draws the first page of a booking out of a single hook, `useLDTScreen`, and keeps no state of
 * its own. The footer button, the sections and the modals all take their values and handlers from
 * that one result, so a press in a modal acts on the same booking as a press on the page. The
 * modals are handed to `Screen` on each drawing and are opened elsewhere by their ids, as
 * `useContinue` does after a refusal. Dates and times are the exception: their section writes to
 * the booking slice through `setSelectedDateTimeOption`.
 */
import { LDTPickupReturnDate } from '@/components/LDTPickupReturnDate/LDTPickupReturnDate';
import { DnrErrorModal } from '@/components/NoticeModals';
import { OneWayCheckbox } from '@/components/OneWay/OneWayCheckbox';
import { OneWayInvalidComboModal } from '@/components/OneWay/OneWayInvalidComboModal';
import { OneWayRentalInfoModal, Policies } from '@/components/OneWay/OneWayRentalInfoModal';
import { Button } from '@/design-system';
import { Screen } from '@/design-system/components/screen';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { LDTTravelPurposeModal } from '../LDTTravelPurposeModal';
import { AccountNotAttachedErrorModal } from '../sections/AccountNotAttachedErrorModal';
import { LDTAgeDropdown } from '../sections/LDTAgeDropdown/LDTAgeDropdown';
import { LDTFilterSection } from '../sections/LDTFilterSection/LDTFilterSection';
import { LDTLocationSection } from '../sections/LDTLocationSection/LDTLocationSection';
import { LDTOneWayReturnLocationSection } from '../sections/LDTOneWayReturnLocationSection';
import { LDTPromoSection } from '../sections/LDTPromoSection/LDTPromoSection';
import { TripTypeTab } from '../sections/TripTypeTab/TripTypeTab';
import { LDTInvalidPromoCodeOrAgeModal } from './LDTInvalidPromoCodeOrAgeModal';
import { LDTVehicleClassInfoModal } from './LDTVehicleClassInfoModal';
import { SoldOutModal } from './SoldOutModal';
import { useLDTScreen } from './useLDTScreen';
import { VehicleClassNotAvailableModal } from './VehicleClassNotAvailableModal';

/** The start of a booking: where, when, who and with which discount. */
export function LDTScreen() {
  // Call this once only and share the result. A second call would have its own local state, so a
  // code typed in one place would be unknown to the button in the other.
  const ldt = useLDTScreen();
  // These are texts already formatted for display, so don't calculate with them.
  const { pickupDate, pickupTime, returnDate, returnTime } = ldt.formattedDateTimes;
  // Shared by the pickup section, the sold-out modal and the modal for an invalid one-way pair, so
  // all three open the map around the pickup branch.
  const openMapAroundPickup = () => ldt.handleNavigateToMap('pickup');
  // Used by the return section and by the invalid one-way pair when another return branch is
  // wanted.
  const openMapAroundReturn = () => ldt.handleNavigateToMap('return');
  // Several parts depend on the kind of booking. The return branch shows for one-way trips only,
  // and a one-way trip also disables the choice of vehicle class in the filters. The age is asked
  // only of guests who have chosen a branch and are not changing a booking: a guest with a
  // `locationId` sees the dropdown, and the same guest while modifying does not. The filters are
  // left out when modifying too. Hiding the promo input runs the clearing handler, so it is more
  // than folding the field away.
  return (
    <Screen
      footer={
        <Button
          label={tx('reservation_itinerary_action_button')}
          width="100%"
          disabled={ldt.shouldDisableContinueButton}
          onPress={ldt.onContinueClicked}
        />
      }
      modals={
        <>
          <LDTVehicleClassInfoModal title={ldt.ldtVehicleClassInfoModalTitle} />
          <LDTInvalidPromoCodeOrAgeModal contactUs={ldt.contactUs} />
          <LDTTravelPurposeModal
            handleBusinessTravel={ldt.handleBusinessTravel}
            handleLeisureTravel={ldt.handleLeisureTravel}
          />
          <VehicleClassNotAvailableModal
            promoCode={ldt.typedCode}
            onContinue={ldt.onContinueClicked}
            onSecondButtonPress={ldt.handleVehicleModalSecondButton}
          />
          <AccountNotAttachedErrorModal />
          <DnrErrorModal
            id={ModalIds.ldtDnrError}
            contactUs={ldt.contactUs}
            onPressDnrContinueCta={ldt.onPressDnrContinueCta}
          />
          <SoldOutModal handleNavigateToMap={openMapAroundPickup} />
          <OneWayInvalidComboModal
            pickupLocation={ldt.pickupLocationName}
            returnLocation={ldt.returnLocationName}
            onNewReturnLocationPress={openMapAroundReturn}
            onChangePickupLocationPress={openMapAroundPickup}
          />
          <OneWayRentalInfoModal locationId={ldt.locationId} code={Policies.ONE_WAY_RENTAL_INFO} />
        </>
      }
    >
      <TripTypeTab selectedTab={ldt.selectedTripTypeTab} onChangeSelectedTab={ldt.onChangeSelectedTripTab} />
      <LDTLocationSection title={ldt.locationSectionTitle} navigateToMap={openMapAroundPickup} />
      {ldt.isOneWay && (
        <LDTOneWayReturnLocationSection
          hasReturnLocation={ldt.showReturnLocation}
          showBanner={!ldt.hasPickupAndReturnTime}
          showErrorBanner={ldt.isOneWayUnavailable}
          navigateToMap={openMapAroundReturn}
        />
      )}
      <OneWayCheckbox
        isChecked={ldt.isOneWay}
        onChange={ldt.onChangeOneWayCheckbox}
        onIconPress={ldt.showOneWayRentalInfoModal}
      />
      <LDTPickupReturnDate
        pickupDateString={pickupDate}
        pickupTimeString={pickupTime}
        returnDateString={returnDate}
        returnTimeString={returnTime}
        calendarPath={{ pathname: RouteConstants.calendar }}
        timePickerPath={{ pathname: RouteConstants.timePickerScreen }}
        setSelectedDateTimeOption={setSelectedDateTimeOption}
      />
      {!ldt.isUserLoggedIn && ldt.locationId !== '' && !ldt.isModify && (
        <LDTAgeDropdown locationId={ldt.locationId} countryCode={ldt.countryCode} />
      )}
      <LDTPromoSection
        dealSelected={ldt.dealSelected}
        handleOnDealSelectedCancel={ldt.handleOnDealSelectedCancel}
        promoCode={ldt.promoCode}
        onChangePromoCode={ldt.setPromoCode}
        showPromoInput={ldt.showPromoInput}
        onShowPromoInput={ldt.handleShowPromoInput}
        onHidePromoInput={ldt.handleClearPromoCode}
        contractNumber={ldt.contractNumber}
        useCID={ldt.useCID}
        setUseCID={ldt.setUseCID}
        isModify={ldt.isModify}
        prepopulatedContract={ldt.populatedContractDetails}
      />
      {!ldt.isModify && (
        <LDTFilterSection
          firstFilterName={ldt.firstFilterName}
          totalSelected={ldt.totalSelected}
          isVehicleClassDisabled={ldt.isOneWay}
        />
      )}
    </Screen>
  );
}
