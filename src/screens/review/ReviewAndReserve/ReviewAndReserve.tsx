/*
 * Puts a whole booking on one scrolling page of sections, with the button that books it in the
 * bottom bar. The handlers and flags come from useReviewAndReserve and are handed down to the
 * sections and modals, while the figures come from the reservation session in the store. The
 * explanation of an extra is the one state kept here: the cost list fills it and the modals show
 * it.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { AboutRentalFooter } from '@/components/AboutRentalFooter';
import type { ExtraExplanation } from '@/components/RentalCost/ExtrasModal';
import { RentalCost } from '@/components/RentalCost/RentalCost';
import { ReservationButton } from '@/components/ReservationButton/ReservationButton';
import { Screen } from '@/design-system';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectIsPromotionApplicable, tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { useShouldDisplayPaymentSection } from '../BusinessPayment/useShouldDisplayPaymentSection';
import { PrepayAcceptanceTerms } from '../Prepay/PrepayAcceptanceTerms';
import { useShouldDisplayPrepaySwitch } from './booking-facts';
import { DetailsSection } from './DetailsSection';
import { ExtrasSections } from './ExtrasSections';
import { RentalSection } from './RentalSection';
import { ReviewBanners } from './ReviewBanners';
import { ReviewModals } from './ReviewModals';
import { ReviewAndReserveTestIDs } from './styles';
import { useButtonText } from './useButtonText';
import { useReviewAndReserve } from './useReviewAndReserve';
import { openKeyFacts, openPrepayTerms, openRentalPolicies, openRentalTerms, openTaxesAndFees } from './ways';

/** All of a booking on one page, right before it is made. */
export function ReviewAndReserve() {
  // One result serves the sections, the bottom bar and the modals. So the checkbox on the page and
  // the modal with the prepay terms read the same isPrepayTermsAccepted.
  const review = useReviewAndReserve();
  const session = useAppSelector(selectReservationSession);
  const isFocused = useIsFocused();
  const isUSCanada = isUserRegionInUSCA(useAppSelector(selectUserRegion));
  const isPromotionApplicable = useAppSelector(selectIsPromotionApplicable);
  // ReviewBanners asks the same hook, so the cost list and the banner agree on whether paying now
  // is on offer.
  const hasPrepay = useShouldDisplayPrepaySwitch();
  const shouldDisplayPaymentSection = useShouldDisplayPaymentSection();
  // RentalCost writes this and ReviewModals reads it. They are siblings, so it has to live in
  // their parent. The text and the opening go separate ways: updateExtrasModalContent sets the
  // words here, showExtrasModal opens the modal by its id. The empty strings give the modal
  // something to draw before an extra has been picked.
  const [extrasModal, setExtrasModal] = useState<ExtraExplanation>({ title: '', body: '' });
  const { chargeType, shouldDisplayNetRate } = session;
  const isPrepay = chargeType === ChargeTypeConsts.PREPAY;
  // The selectors inside the argument are hooks of this component, so the call can't be moved
  // behind a condition. The email alone decides whether a driver counts as present: one with a
  // name but an empty email gives false. A missing collectNewPaymentCardInModify also becomes
  // false.
  const { buttonLabel, buttonSubtext, handleChangeBilling } = useButtonText({
    isModify: useAppSelector(selectModifyReservation),
    isUserLoggedIn: useAppSelector(tovoLoginStatus),
    driverInfoPresent: Boolean(useAppSelector(selectBookingDriver).email),
    displayNetRate: shouldDisplayNetRate,
    isPrepay,
    shouldAddNewCardInfo: session.collectNewPaymentCardInModify ?? false,
    cardDetails: session.cardDetails,
  });

  // The loading flag both disables the button and marks the total as being calculated. With a net
  // rate, a text that the price is unavailable takes the place of the amount. The promise of the
  // press is dropped with void, so nothing here waits for the booking to end. The keys of the
  // toasts are the ids by which they are shown, so a new toast needs its text added here.
  return (
    <Screen
      hasFields={shouldDisplayPaymentSection}
      testID={ReviewAndReserveTestIDs.screen}
      bottomBar={
        <ReservationButton
          buttonLabel={buttonLabel}
          buttonSubtext={buttonSubtext}
          reservationTotalAmount={
            shouldDisplayNetRate ? tx('reservation_price_unavailable') : session.reservationTotalAmount
          }
          totalAmountSubtitle={tx('reservation_price_subtitle_total_cost')}
          displayNetRate={shouldDisplayNetRate}
          isCalculatingTotal={review.isBookingLoading}
          disabled={review.isBookingLoading}
          onPress={() => void review.handleOnPressButton()}
        />
      }
      toasts={{
        [ToastIds.upgradeVehicle]: tx('review_reservation_upgrade_success'),
        [ToastIds.additionalInfoNotProvided]: tx('review_please_enter_additional_information'),
      }}
      // A change of the booking can lay a second review on this one. Both would show a modal.
      modals={isFocused && <ReviewModals {...review} extrasModal={extrasModal} />}
    >
      <ReviewBanners />
      <RentalSection {...review} />
      <ExtrasSections handleEditVehicleExtras={review.handleEditVehicleExtras} />
      <RentalCost
        chargeType={chargeType}
        hasPrepay={hasPrepay}
        screenName={RouteConstants.reviewAndReserve}
        carClassDetails={session.carClassDetails}
        extras={session.formattedExtras}
        handleNavigateToTaxAndFees={openTaxesAndFees}
        showExtrasModal={() => showModal(ModalIds.reviewAndReserveExtrasModal)}
        updateExtrasModalContent={(title, body) => setExtrasModal({ title, body })}
        isPromotionApplicable={isPromotionApplicable}
      />
      <DetailsSection
        handleOnPressDriverDetails={review.handleOnPressDriverDetails}
        handleChangeBilling={handleChangeBilling}
        shouldDisplayPaymentSection={shouldDisplayPaymentSection}
      />
      <AboutRentalFooter
        isUSCanada={isUSCanada}
        isPrepay={isPrepay}
        handleNavigateToKeyFacts={openKeyFacts}
        handleNavigateToRentalPolicies={openRentalPolicies}
        handleNavigateToTC={openRentalTerms}
        handleNavigateToPrepayTerms={openPrepayTerms}
      />
      {review.asksForTerms && (
        <PrepayAcceptanceTerms
          testID={ReviewAndReserveTestIDs.prepayTerms}
          isAccepted={review.isPrepayTermsAccepted}
          onPressCheckbox={review.handlePrepayTermsAcceptance}
          onPressPrepayPolicies={openPrepayTerms}
        />
      )}
    </Screen>
  );
}
