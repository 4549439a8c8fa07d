import { AnalyticsAction, CarContext, CheckInContext, trackActionForAdobe } from '@/analytics';
import { upgradeSourcePage } from '@/foundation/constants/app';
import { formattedCarImage } from '@/foundation/images';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { setUpgraded } from '@/services/booking/check-in-changes';
import { selectCheckInCarClassCode, selectCheckInVehicleUpgrade } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useStepCall } from './useStepCall';

/** The next class of car that the ticket offers: taking it, and giving it back. */
export function useCheckInVehicleUpgrade(
  /** The step that offers it. */ page: (typeof upgradeSourcePage)[keyof typeof upgradeSourcePage],
) {
  const offer = useAppSelector(selectCheckInVehicleUpgrade);
  const bookedCode = useAppSelector(selectCheckInCarClassCode);
  const underLoader = useStepCall();
  const difference = offer?.estimated_daily_rate_out_of_pocket_difference;
  const actions = actionsOf[page];

  const handleUpgradePress = () =>
    underLoader(async () => {
      await setUpgraded(true);
      // The offer as it stood at the press.
      trackActionForAdobe({
        action: AnalyticsAction.uciUpgradeSelected,
        customBaseAction: AnalyticsAction.uciUpgradeSelected,
        value: `${actions.upgrade}${offer?.car_class_code ?? ''}`,
        optionalContext: {
          [CheckInContext.reservationDetailsAmountClicked]: difference?.amount,
          [CarContext.reservationSIPPUpgrade]: `${bookedCode ?? ''}:${offer?.car_class_code ?? ''}`,
          '&&currencyCode': difference?.code,
        },
      });
    });

  const handleUndoPress = () => {
    trackActionForAdobe({ action: actions.undo });
    return underLoader(async () => {
      await setUpgraded(false);
    });
  };

  const costs = { price: formatPrice(difference, false), unit: tx('reservation_rate_daily_unit') };
  const make_model = offer?.make_model_or_similar_text ?? '';
  return {
    /** The address of its picture; empty without one. */
    upgradeImage: formattedCarImage(offer?.image),
    upgradedCarName: offer?.name ?? '',
    /** "(Ford Focus or similar)" */
    orSimilarText: `(${tx('checkin_vehicle_make', null, { make_model }, true)})`,
    /** "£5.00 / Day". The server tells it by the day, while the sentence around it speaks of the total. */
    priceDifference: tx('check_in_line_item_rental_rate_title', null, costs, true),
    /** What the rental costs with it. */
    priceTotal: formatPrice(offer?.rental_total_including_upgraded_car_class, false),
    isUpgraded: Boolean(offer?.undo_upgrade_car_class_code),
    handleUpgradePress,
    handleUndoPress,
  };
}

const actionsOf = {
  [upgradeSourcePage.RESERVATION]: {
    upgrade: AnalyticsAction.reservationDetailsVehicleUpgrade,
    undo: AnalyticsAction.reservationDetailsVehicleUndoUpgrade,
  },
  [upgradeSourcePage.PAYMENT_DETAILS]: {
    upgrade: AnalyticsAction.paymentDetailsVehicleUpgrade,
    undo: AnalyticsAction.paymentDetailsVehicleUndoUpgrade,
  },
};
