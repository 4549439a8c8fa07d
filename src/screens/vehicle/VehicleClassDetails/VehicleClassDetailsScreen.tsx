/*
 * Lays out the page for the opened vehicle class: banners on top, then the header and card, the
 * costs, a link to the terms, and a button that continues. ClassDetails calls
 * useVehicleClassDetails once and hands the result to the banners and the modals, so they share
 * one state. A tap on an extra in the cost section sets that state through showExtraDetails, and
 * DetailsModals then shows its text. The exported screen wraps all this in OnlyWith, which gets
 * the selected car code as its condition and the class list as the other route.
 */
import { View } from 'react-native';

import { ContractBanner } from '@/components/ContractBanner';
import { KovaraPlusBanner } from '@/components/KovaraPlusBanner/KovaraPlusBanner';
import { LoyaltyPointsExpirationModal } from '@/components/LoyaltyPointsExpirationModal';
import { NoRedemptionAllowedModal } from '@/components/NoticeModals/NoRedemptionAllowedModal';
import { PointsExpiryBanner } from '@/components/PointsExpiryBanner';
import { VehicleCardHeader } from '@/components/VehicleCardHeader/VehicleCardHeader';
import { Button, FooterButton, Modal, Screen } from '@/design-system';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { isInSelectedEuropeanRegion } from '@/foundation/locale';
import { tx } from '@/localization';
import { OnlyWith } from '@/navigation';
import { hideModal } from '@/state/app-slices';
import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { UnAuthKovaraPlusTruckBanner } from '../UnAuthKovaraPlusTruckBanner';
import { CostSection } from './CostSection';
import { vehicleClassDetailsStyle as styles, VehicleClassDetailsTestIDs } from './styles';
import { useVehicleClassDetails } from './useVehicleClassDetails';
import { VehicleCardDetailed } from './VehicleCardDetailed';

/** One class of cars in full: what it looks like, and what its price includes. */
export const VehicleClassDetailsScreen = () => (
  <OnlyWith needed={selectSelectedCarCode} instead={{ pathname: RouteConstants.vehicleClass }}>
    <ClassDetails />
  </OnlyWith>
);

/**
 * Kept apart from the exported screen so that the hooks belong to a child of OnlyWith and not to
 * the screen itself.
 */
function ClassDetails() {
  // Call this hook here and nowhere below: a second call in a child would have its own extraName
  // and extraInfo, and the modal would stay empty.
  const details = useVehicleClassDetails();
  // The region picks just the wording of the link at the foot; either title leads to the same
  // rental terms.
  const region = useAppSelector(selectUserRegion);
  // The vehicle can be missing. The button is then disabled and the header and card are left out,
  // while the cost section and the terms link still render. The header and the footer button share
  // one handler, so both continue in the same way.
  const { selectedVehicle, handleContinueClicked } = details;
  return (
    <Screen
      hasFields={false}
      footer={
        <Button
          label={tx('reservation_class_details_select_button_title')}
          width="100%"
          disabled={!selectedVehicle}
          onPress={handleContinueClicked}
          testID={VehicleClassDetailsTestIDs.continue}
        />
      }
      modals={<DetailsModals {...details} />}
      testID={VehicleClassDetailsTestIDs.container}
    >
      <DetailsBanners {...details} />
      {selectedVehicle && (
        <>
          <VehicleCardHeader item={selectedVehicle} onPress={handleContinueClicked} />
          <VehicleCardDetailed vehicle={selectedVehicle} testID={VehicleClassDetailsTestIDs.card} />
        </>
      )}
      <CostSection
        carClassDetails={details.carClassDetails}
        handleNavigateTaxesAndFees={details.handleNavigateTaxesAndFees}
        showExtraDetails={details.showExtraDetails}
        shouldShowNetRate={details.shouldShowNetRate}
        isMexicoLocation={details.isMexicoLocation}
        testID={VehicleClassDetailsTestIDs.costSection}
      />
      <FooterButton
        title={tx(
          isInSelectedEuropeanRegion(region) ? 'enroll_terms_and_conditions_string' : 'eu_terms_footer_text',
        )}
        topBorder
        onPress={details.handleNavigateRentalTerms}
      />
    </Screen>
  );
}

/**
 * Derived from the hook, so a field renamed or removed there shows up as a type error in the
 * banners and modals below.
 */
type Details = ReturnType<typeof useVehicleClassDetails>;

/**
 * The order of the blocks is the order on the page. A signed-in member gets KovaraPlusBanner, and
 * a guest gets the other loyalty banner only at a truck location, so the two don't meet. The
 * expiry reminder is left out for trucks.
 */
function DetailsBanners({
  isTruckLocation,
  shouldShowNotEnoughPoints,
  shouldShowPointsExpiringBanner,
  hasDiscount,
  hideTopBorder,
}: Details) {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  // One element serves in several places, as React makes a separate view for each. The expiry and
  // contract banners bring a divider above them; the closing one is drawn only when hideTopBorder
  // is false. With a discount and no expiry reminder, one divider stands above the contract banner
  // and none after it.
  const divider = <View style={styles.divider} />;
  return (
    <>
      {isSignedIn && (
        <KovaraPlusBanner
          shouldShowNotEnoughPoints={shouldShowNotEnoughPoints}
          isTruckLocation={isTruckLocation}
          showDivider
        />
      )}
      {!isTruckLocation && shouldShowPointsExpiringBanner && (
        <>
          {divider}
          <PointsExpiryBanner
            textKey="redemption_close_to_expiration_banner"
            modalId={ModalIds.loyaltyPointsExpirationVCDetails}
          />
        </>
      )}
      {!isSignedIn && isTruckLocation && <UnAuthKovaraPlusTruckBanner />}
      {hasDiscount && (
        <>
          {divider}
          <ContractBanner accountSubText={tx('class_select_discount_subtitle')} />
        </>
      )}
      {!hideTopBorder && divider}
    </>
  );
}

/**
 * The name and text are empty strings until an extra has been opened. The id of the expiration
 * modal has to match the modalId that DetailsBanners gives to PointsExpiryBanner, or the banner
 * would ask for a modal that isn't here.
 */
function DetailsModals({ extraName, extraInfo }: Details) {
  // Hides the modal without clearing the extra, so its text stays in the state until another extra
  // replaces it.
  const hideExtra = () => hideModal(ModalIds.costSectionExtraDetails);
  return (
    <>
      <Modal.Root id={ModalIds.costSectionExtraDetails} maxHeight="90%">
        <Modal.Close onPress={hideExtra} />
        <Modal.Title closeIcon title={extraName} />
        <Modal.Description title={extraInfo} />
        <Modal.Button label={tx('standard_close_button')} onPress={hideExtra} />
      </Modal.Root>
      <LoyaltyPointsExpirationModal
        modalId={ModalIds.loyaltyPointsExpirationVCDetails}
        dismissModal={() => hideModal(ModalIds.loyaltyPointsExpirationVCDetails)}
      />
      <NoRedemptionAllowedModal />
    </>
  );
}
