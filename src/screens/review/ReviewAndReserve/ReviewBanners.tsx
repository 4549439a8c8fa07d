/*
 * Chooses the notices that stand above the review and draws them in a fixed order: lost stops,
 * limited cars or equipment, points, then payment. Each has its own condition, so several can show
 * together, or none. It takes no props and reads what it needs from the store and from hooks.
 */
import { Banner } from '@/components/Banner';
import { KovaraPlusBanner } from '@/components/KovaraPlusBanner/KovaraPlusBanner';
import { KovaraPlusTruckBanner } from '@/components/KovaraPlusBanner/KovaraPlusTruckBanner';
import { usePrepaySwitchBanner } from '@/components/Prepay/usePrepaySwitchBanner';
import { tx } from '@/localization';
import { ChargeTypeConsts, VehicleClassStatus } from '@/state/constants/booking';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { selectDeliveryCollectionInfo } from '@/state/selectors/app-ui';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { PrepayModifyBanner } from '../Prepay/PrepayModifyBanner';
import { PrepaySwitchBanner } from '../Prepay/PrepaySwitchBanner';
import {
  useIsTruckLocation,
  useShouldDisplayPrepaySwitch,
  useShouldShowNotEnoughPoints,
} from './booking-facts';
import { LimitedInventoryADABanner } from './LimitedInventoryADABanner';

/** What to know before the booking is read: open confirmations, points, the other way to pay. */
export function ReviewBanners() {
  const session = useAppSelector(selectReservationSession);
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const isModify = useAppSelector(selectModifyReservation);
  // The two points banners exclude each other by this flag. A member who pays now sees neither at
  // an ordinary branch, but still sees the one for trucks at a truck branch, since that one
  // doesn't look at the payment.
  const isTruckLocation = useIsTruckLocation();
  const shouldShowNotEnoughPoints = useShouldShowNotEnoughPoints();
  const { carClassDetails, chargeType, formattedExtras, formattedPaidAmount } = session;
  // A lost stop is told of only while nothing has taken its place: with isDeliveryLost set and a
  // delivery present again, the notice stays away.
  const stops = useAppSelector(selectDeliveryCollectionInfo);
  // Called even when no switch is on offer, because a hook can't stand behind a condition. Whether
  // its banner is drawn is decided further down.
  const prepaySwitch = usePrepaySwitchBanner(carClassDetails);

  const shouldDisplayPrepaySwitch = useShouldDisplayPrepaySwitch();
  const isPrepay = chargeType === ChargeTypeConsts.PREPAY;
  // Either cause is enough. Without car details the comparison is false, and the equipment alone
  // decides.
  const isLimited =
    carClassDetails?.status === VehicleClassStatus.ON_REQUEST || session.hasLimitedOrADAEquipment;
  // Without a selected group this is undefined and the banner gets an empty list, so a car on
  // request is announced even when no extras are chosen.
  const selected = getFormattedExtrasData(formattedExtras).find(({ type }) => type === 'selected');
  return (
    <>
      {stops.isDeliveryLost && !stops.delivery && <Banner message={tx('review_delivery_lost')} />}
      {stops.isCollectionLost && !stops.collection && <Banner message={tx('review_collection_lost')} />}
      {isLimited && (
        <LimitedInventoryADABanner carClassDetails={carClassDetails} selectedExtras={selected?.data ?? []} />
      )}
      {isUserLoggedIn && !isTruckLocation && !isPrepay && (
        <KovaraPlusBanner shouldShowNotEnoughPoints={shouldShowNotEnoughPoints} />
      )}
      {isUserLoggedIn && isTruckLocation && (
        <KovaraPlusTruckBanner
          text={tx('review_truck_rental_no_redemption_auth')}
          testID={ReviewAndReserveTruckBanner.banner}
        />
      )}
      {shouldDisplayPrepaySwitch && (
        <PrepaySwitchBanner
          chargeType={chargeType}
          differenceAmount={prepaySwitch.differenceAmount}
          onPress={() => void prepaySwitch.onPressSwitchBanner()}
          onPressHelp={prepaySwitch.onPressHelp}
        />
      )}
      {isPrepay && isModify && formattedPaidAmount && (
        <PrepayModifyBanner
          showRefundText={session.collectNewPaymentCardInModify ?? false}
          refundableAmount={formattedPaidAmount}
        />
      )}
    </>
  );
}

/**
 * Stands below the component that uses it, which works because it is read on render, after the
 * module has run. Read at the top level above this line, it would throw.
 */
export const ReviewAndReserveTruckBanner = { banner: 'reviewAndReserveTruckBanner' } as const;
