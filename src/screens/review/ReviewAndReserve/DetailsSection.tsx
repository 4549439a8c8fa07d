/*
 * Builds the details part of the review: driver, flight, questions, payer, and the stops where the
 * car is brought or fetched. The store and the caller decide which rows appear. Driver and billing
 * changes go back to the caller, while the flight and stop rows track the press and navigate by
 * themselves. Most rows pass through DetailRow, which gives a row that still invites input a
 * larger, coloured title.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { AdditionalInformationSection } from '@/components/AdditionalInformationSection/AdditionalInformationSection';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { selectDeliveryCollectionInfo } from '@/state/selectors/app-ui';
import { selectContractInfoForPaymentSection, selectOfferedStops } from '@/state/selectors/contract';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectSessionContractAdditionalInformation } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { PaymentMethodSection } from '../BusinessPayment/PaymentMethodSection';
import { SmsNotificationRadioBtn } from '../SmsNotificationRadioBtn/SmsNotificationRadioBtn';
import { useIsLocationAirport } from './booking-facts';
import { textsOfStop, useDriverTexts, useFlightTexts, type DetailTexts } from './detail-texts';
import { SectionMenuItem, type SectionMenuItemProps } from './SectionMenuItem';
import { TravelPurposeSection } from './TravelPurposeSection';

interface DetailsSectionProps {
  handleOnPressDriverDetails: () => void;
  /**
   * Handed on unchanged to the payment section, the one place that calls it.
   */
  handleChangeBilling: (billingName: string | null) => void;
  /** The company of the booking may be billed. */
  shouldDisplayPaymentSection: boolean;
}

/** Who drives, how they arrive, and who pays. */
export function DetailsSection({
  handleOnPressDriverDetails,
  handleChangeBilling,
  shouldDisplayPaymentSection,
}: DetailsSectionProps) {
  // While a booking is being modified, the SMS choice and the travel purpose are left out, even if
  // the contract has additional benefits.
  const isModify = useAppSelector(selectModifyReservation);
  const isLocationAirport = useIsLocationAirport();
  const hasQuestions = useAppSelector(selectSessionContractAdditionalInformation).length > 0;
  const { hasAdditionalBenefits, contractName } = useAppSelector(selectContractInfoForPaymentSection);
  const driver = useDriverTexts();
  // Read even when the flight row isn't drawn, since hooks have to run in the same order on each
  // render.
  const flight = useFlightTexts();
  return (
    <ReservationSection title={tx('reservation_review_details_section_title')}>
      <DetailRow
        header={tx('reservation_driver_info_title')}
        texts={driver}
        onPress={handleOnPressDriverDetails}
      />
      {!isModify && <SmsNotificationRadioBtn withBottomDivider />}
      {isLocationAirport && (
        <DetailRow
          header={tx('reservation_flight_info_title')}
          texts={flight}
          {...(!flight.isInvitation && { titleVariant: 'body' })}
          onPress={openFlight}
        />
      )}
      {hasQuestions && <AdditionalInformationSection />}
      {!isModify && hasAdditionalBenefits && <TravelPurposeSection accountName={contractName} />}
      {shouldDisplayPaymentSection && <PaymentMethodSection handleChangeBilling={handleChangeBilling} />}
      <StopRows />
    </ReservationSection>
  );
}

/** Where the company has the car brought to the renter, or fetched. */
function StopRows() {
  // What is offered decides whether there are rows at all; what is chosen decides which ones.
  const offered = useAppSelector(selectOfferedStops);
  const { delivery, collection, isCollectionSameAsDelivery } = useAppSelector(selectDeliveryCollectionInfo);
  // One of the two is enough to go on. With neither offered, nothing is drawn, even if a stop is
  // stored.
  if (!offered.delivery && !offered.collection) return null;
  const header = tx('reservation_confirmation_delivery_collection_section_title');
  // Nothing is chosen yet, so a single invitation stands for both stops.
  if (!delivery && !collection) {
    const texts = { title: tx('delivery_collections_title'), isInvitation: true };
    return <DetailRow header={header} texts={texts} onPress={openStops} />;
  }
  // The common header goes with the delivery row, and the collection row has its own. A collection
  // at the same address shows one line saying so instead of repeating the address.
  return (
    <>
      {delivery && (
        <DetailRow
          {...stopStyle}
          header={header}
          texts={{
            title: tx('delivery_collection_delivery_details_section_title'),
            ...textsOfStop(delivery),
          }}
          onPress={openStops}
        />
      )}
      {collection && (
        <DetailRow
          {...stopStyle}
          header={tx('delivery_collection_collection_details_section_title')}
          texts={
            isCollectionSameAsDelivery
              ? { helperText: tx('delivery_collection_address_same_title') }
              : textsOfStop(collection)
          }
          onPress={openStops}
        />
      )}
    </>
  );
}

interface DetailRowProps extends Partial<SectionMenuItemProps> {
  header: string;
  texts: DetailTexts;
  onPress: () => void;
}

/**
 * The row's own props are spread last and beat the defaults: a filled flight row passes
 * titleVariant 'body', which replaces 'bodyBold', while an inviting one passes none and keeps
 * 'bodyLgBold'. isInvitation is taken out first, so that it doesn't reach SectionMenuItem.
 */
const DetailRow = ({ texts: { isInvitation, ...lines }, ...row }: DetailRowProps) => (
  <SectionMenuItem
    {...lines}
    titleVariant={isInvitation ? 'bodyLgBold' : 'bodyBold'}
    titleColor={isInvitation ? Colors.primary1 : Colors.primaryBlack}
    {...row}
  />
);

/**
 * Shared by both stop rows, so that their second helper line looks the same.
 */
const stopStyle = { helperTextTwoVariant: 'bodyBold', helperTextTwoColor: Colors.primary1 } as const;

function openFlight(): void {
  trackActionForAdobe({ action: AnalyticsAction.rnrFlightDetails });
  navigateTo({ pathname: RouteConstants.flightDetailScreen });
}

/**
 * Serves the invitation and the filled rows alike, so changing a stop is tracked with the same
 * action as adding one.
 */
function openStops(): void {
  trackActionForAdobe({ action: AnalyticsAction.reviewAddDeliveryCollection });
  navigateTo({ pathname: RouteConstants.deliveryAndCollection });
}
