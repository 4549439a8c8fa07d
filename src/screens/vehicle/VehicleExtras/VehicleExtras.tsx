/*
 * Puts the extras screen together from the state and handlers of useVehicleExtras. Flags from the
 * hook decide which cards appear, and its sections are drawn in the order they come. Taps in the
 * sections, the modals and the continue button go back to the hook, while the link to the rental
 * terms navigates from here. Protections and equipment are two steps of this one component, told
 * apart by goesToEquipmentStep.
 */
import { ReservationButton } from '@/components/ReservationButton/ReservationButton';
import { FooterButton, Modal, Screen } from '@/design-system';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { isInSelectedEuropeanRegion } from '@/foundation/locale';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { AdaptiveEquipmentModal } from './AdaptiveEquipmentModal';
import { ExtrasSectionView } from './ExtrasSectionView';
import { ExtrasUnavailable } from './ExtrasUnavailable';
import { ExtrasUpgradeCard } from './ExtrasUpgradeCard';
import { styles, VehicleExtrasTestIDs } from './styles';
import { UpgradedExtrasCard } from './UpgradedExtrasCard';
import { useVehicleExtras } from './useVehicleExtras';

/** Protections and equipment to take along with the car. */
export function VehicleExtras() {
  // One call serves the whole screen: the sections get the result as handlers, and the modals get
  // it by spread. A field renamed in the hook has to be followed in both places.
  const extras = useVehicleExtras();
  const region = useAppSelector(selectUserRegion);
  // With shouldDisplayNetRate the amount is replaced by a text that says the price is unavailable.
  const { reservationTotalAmount, shouldDisplayNetRate } = useAppSelector(selectReservationSession);
  // This return has to stay below the hooks. A hook after it would run in some renders and not in
  // others, which React doesn't allow.
  if (extras.noExtrasAvailable) return <ExtrasUnavailable handleContinue={extras.handleOnContinuePressed} />;
  // When the key changes, React drops the whole Screen and mounts a new one, so state kept by
  // components inside it starts afresh. The hook is called outside and keeps its own. Sections
  // count as open unless their key is in minimizedSections, and the continue button is disabled
  // while the total is being calculated.
  return (
    <Screen
      // The equipment is a page of its own: the second of two taps on "Continue to Equipment" doesn't lead past it.
      key={extras.goesToEquipmentStep ? 'protections' : 'equipment'}
      hasFields={false}
      scrollRef={extras.scrollRef}
      bottomBar={
        <ReservationButton
          buttonLabel={tx(
            extras.goesToEquipmentStep
              ? 'extras_protections_continue_to_equipment_cta'
              : 'vehicle_extras_no_extras_continue_cta',
          )}
          reservationTotalAmount={
            shouldDisplayNetRate ? tx('reservation_price_unavailable') : reservationTotalAmount
          }
          totalAmountSubtitle={tx('reservation_price_subtitle_total_cost')}
          displayNetRate={shouldDisplayNetRate}
          isCalculatingTotal={extras.isCalculatingTotal}
          disabled={extras.isCalculatingTotal}
          onPress={extras.handleOnContinuePressed}
        />
      }
      modals={<ExtrasModals {...extras} />}
      testID={VehicleExtrasTestIDs.container}
    >
      {extras.upgraded && <UpgradedExtrasCard />}
      {extras.hasUpgradeClass && <ExtrasUpgradeCard handleUpgradeVehicle={extras.handleUpgradeVehicle} />}
      {extras.sections.map(section => (
        <ExtrasSectionView
          key={section.key}
          section={section}
          isExpanded={!extras.minimizedSections.includes(section.key)}
          onPressHeader={() => extras.toggleSectionHeader(section.key)}
          onModify={extras.handleOnModifyStepPress}
          handlers={extras}
        />
      ))}
      <FooterButton
        title={tx(
          isInSelectedEuropeanRegion(region) ? 'enroll_terms_and_conditions_string' : 'eu_terms_footer_text',
        )}
        onPress={() => navigateTo({ pathname: RouteConstants.vehicleClassRentalTerms })}
        style={styles.footer}
      />
    </Screen>
  );
}

/**
 * Taken from the return type of the hook, so a handler that is renamed or changed there shows up
 * here as a type error.
 */
type ExtrasModalsProps = Pick<
  ReturnType<typeof useVehicleExtras>,
  'closeModal' | 'handleAcceptOnRequestItem' | 'handleReturnOnRequestItem'
>;

/**
 * Each handler takes the id of a modal and returns the function for the tap. The outer calls run
 * on every render of this component, so they must not do any work themselves; that belongs in the
 * function they return.
 */
function ExtrasModals({
  closeModal,
  handleAcceptOnRequestItem,
  handleReturnOnRequestItem,
}: ExtrasModalsProps) {
  const { isPickUpLimitedAdvanceNotice } = useAppSelector(selectReservationSession);
  // Each modal needs one and the same id throughout. If Modal.Root had another id than its
  // handlers, a tap would be handled for the wrong modal.
  const { extrasAdaptiveEquipmentSelection: adaptive, extraOnRequestError: onRequest } = ModalIds;
  // Both modals are rendered whether or not they are open; no condition here shows or hides them.
  return (
    <>
      <AdaptiveEquipmentModal
        limitedAdvanceNotice={isPickUpLimitedAdvanceNotice}
        onEquipmentSelect={handleAcceptOnRequestItem(adaptive)}
        onEquipmentNotSelect={handleReturnOnRequestItem(adaptive)}
        onClose={closeModal(adaptive)}
        equipmentSelectTestID={VehicleExtrasTestIDs.adaptiveContinue}
      />
      <Modal.Root id={onRequest} maxHeight="90%">
        <Modal.Close onPress={closeModal(onRequest)} />
        <Modal.Title closeIcon title={tx('extras_on_request_modal_title')} />
        <Modal.Description title={tx('extras_on_request_modal_description')} />
        <Modal.Button
          label={tx('extras_on_request_modal_continue_cta')}
          onPress={handleAcceptOnRequestItem(onRequest)}
          testID={VehicleExtrasTestIDs.onRequestContinue}
        />
        <Modal.Button
          variant="secondary"
          label={tx('extras_on_request_modal_cancel_cta')}
          onPress={handleReturnOnRequestItem(onRequest)}
        />
      </Modal.Root>
    </>
  );
}
