/*
 * Turns one extra into the price and texts its card shows and into the actions of its presses. The
 * actions read the chosen quantity from the store when they run, then call the handlers that the
 * caller passed in. A press for details fills the store before it opens the details page, because
 * that page gets no route params.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Extra } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { RateType } from '@/state/constants/booking';
import { ExtraStatus } from '@/state/constants/extras';
import { getTimeUnitKey } from '@/state/formatters/reservation';
import { globalState } from '@/state/global-store';
import { selectExclusionPolicyText } from '@/state/selectors/profile-session';
import { selectExtras } from '@/state/selectors/reservation-session';
import { setExtraInfo, setExtraValue } from '@/state/slices/booking';
import { getLongDescription, getShortDescription } from './descriptions';
import type { Disclosures } from './disclosures';

export interface ExtraHandlers {
  handleSelectItem: (extra: Extra) => void;
  handleUnselectItem: (extra: Extra) => void;
  handleChangeItem: (extra: Extra, quantity: number) => void;
}

export interface ExtraOnScreen extends ExtraHandlers {
  extraItem: Extra;
  /** As it is shown. */
  sectionTitle: string;
  isUSReservation: boolean;
  disclosures: Disclosures;
}

export function useExtraVehicleItem({
  extraItem,
  sectionTitle,
  isUSReservation,
  disclosures,
  handleSelectItem,
  handleUnselectItem,
  handleChangeItem,
}: ExtraOnScreen) {
  const { code, name, status, lrd_policy_code: policyCode } = extraItem;
  // A press counts from the one before it, which may not be drawn yet.
  const chosenQuantity = () => selectExtras(globalState())[code] ?? 0;

  return {
    priceView: getPriceView(extraItem),
    shortDescription: getShortDescription(policyCode, isUSReservation, extraItem.description),
    // With a quantity of 2 chosen, one press removes the extra altogether; with 0, or no entry for
    // its code, the press selects it.
    onSelectItem: () => (chosenQuantity() > 0 ? handleUnselectItem : handleSelectItem)(extraItem),
    onItemOption: (option: 'add' | 'sub') => {
      const quantity = chosenQuantity() + (option === 'add' ? 1 : -1);
      // With a maximum of 3 and 3 chosen, 'add' gives 4 and is ignored. 'sub' at 1 gives 0 and is
      // ignored too, so removal is left to onSelectItem. Without a maximum the quantity is
      // compared with itself, and just the lower bound counts.
      if (quantity >= 1 && quantity <= (extraItem.max_quantity ?? quantity)) {
        handleChangeItem(extraItem, quantity);
      }
    },
    handleExtraInfoClicked: () => {
      setExtraAnalyticHelper(status, sectionTitle);
      setExtraInfo({
        name,
        content: getLongDescription(policyCode, isUSReservation, extraItem.detailed_description),
        inconspicuousDisclosure: disclosures.inconspicuous,
        exclusionPolicyText: selectExclusionPolicyText(policyCode ?? '')(globalState()),
      });
      navigateTo({ pathname: RouteConstants.extraInfo });
      trackActionForAdobe({ action: AnalyticsAction.vhclExtrasFullDetails });
    },
  };
}

/** "£8.00 / day (£40.00 MAX)" */
export function getPriceView({
  rate_type,
  rate_amount_view: rate,
  max_amount_view: most,
}: Partial<Pick<Extra, 'rate_type' | 'rate_amount_view' | 'max_amount_view'>>): string {
  // Only a missing rate or amount counts as waived. The amount is a string, so '0.00' passes this
  // check and is shown as a price of zero.
  if (!rate?.amount) return tx('car_extras_waived_extra_pricing_info');
  const unit = tx(getTimeUnitKey(1, rate_type || RateType.DAILY));
  const price = `${formatPrice(rate, false)} / ${unit}`;
  // A missing maximum becomes NaN and '0.00' becomes 0. Both are falsy, so the price stands
  // without a maximum, while '40.00' adds one.
  if (!Number(most?.amount)) return price;
  return `${price} ${tx('extra_max', null, { price: formatPrice(most, false) }, true)}`;
}

/** Names the page of details for analytics. */
export function setExtraAnalyticHelper(status: Extra['status'], sectionTitle: string): void {
  // For these two the status itself is the value. An optional extra is named by its section
  // instead, and a title that matches neither comparison leaves the stored value as it was.
  if (status === ExtraStatus.MANDATORY || status === ExtraStatus.INCLUDED) setExtraValue(status);
  if (status !== ExtraStatus.OPTIONAL) return;
  if (sectionTitle === 'EQUIPMENT') setExtraValue('EQUIPMENT');
  if (sectionTitle === 'PROTECTION PRODUCTS') setExtraValue('PROTECTION');
}
