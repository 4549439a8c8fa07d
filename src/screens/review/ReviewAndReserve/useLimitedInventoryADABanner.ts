/*
 * Builds the text of the banner for a vehicle or extras that are on request or adaptive. The hook
 * collects the names first, then sets them in bold between the two halves of a translated
 * sentence, with a separator before each name but the first. The title comes from titleOf, which
 * sees the same filtered extras, so title and names rest on one selection.
 */
import type { Extra, VehicleClass } from '@/client-library/records';
import { textAround, type MessageSegment } from '@/components/LimitedInventoryNotice';
import { tx, type TextKey } from '@/localization';
import { VehicleClassStatus } from '@/state/constants/booking';
import { ExtrasItemAllocation } from '@/state/constants/extras';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

export interface LimitedItems {
  carClassDetails: Partial<Pick<VehicleClass, 'status' | 'name'>> | undefined;
  selectedExtras: readonly Pick<Extra, 'name' | 'allocation' | 'adaptive_equipment'>[];
}

export function useLimitedInventoryADABanner({ carClassDetails, selectedExtras }: LimitedItems) {
  const { isPickUpLimitedAdvanceNotice } = useAppSelector(selectReservationSession);
  const isOnRequest = carClassDetails?.status === VehicleClassStatus.ON_REQUEST;
  const limited = selectedExtras.filter(
    ({ adaptive_equipment, allocation }) =>
      adaptive_equipment || allocation === ExtrasItemAllocation.ON_REQUEST,
  );
  const names = limited.map(({ name }) => name);
  // The vehicle goes in front of the extras: a class "Van" on request with the extra "Ramp" gives
  // Van, Ramp.
  if (isOnRequest && carClassDetails.name) names.unshift(carClassDetails.name);

  const [before, after] = textAround(
    isPickUpLimitedAdvanceNotice ? 'review_ada_limited_advance_notice_callout' : 'review_extras_callout',
    'itemName',
  );
  const messageArray: MessageSegment[] = [
    { variant: 'bodySmBold', text: tx(titleOf(isOnRequest, limited)) },
    { variant: 'bodySm', text: ` ${before}` },
    ...names.flatMap((text, index): MessageSegment[] => [
      ...(index > 0 ? [{ variant: 'bodySm', text: ` ${tx('review_extra_items_separator')} ` } as const] : []),
      { variant: 'bodySmBold', text },
    ]),
    { variant: 'bodySm', text: after },
  ];
  return { messageArray };
}

/**
 * Extras arrive already filtered, so one that is not adaptive must be on request. An adaptive
 * extra counts as adaptive only, even if it is on request too. One adaptive extra alone gives the
 * ADA title; add a vehicle on request and the combined title wins.
 */
function titleOf(isVehicleOnRequest: boolean, limited: LimitedItems['selectedExtras']): TextKey {
  const hasAdaptive = limited.some(({ adaptive_equipment }) => adaptive_equipment);
  const hasOnRequest = limited.some(({ adaptive_equipment }) => !adaptive_equipment);
  if (hasAdaptive && !isVehicleOnRequest && !hasOnRequest) return 'review_ada_extra_callout';
  if (hasAdaptive) return 'review_ada_and_on_request_extra_callout';
  if (isVehicleOnRequest) return 'review_limited_inventory_vehicle_callout';
  return hasOnRequest ? 'review_limited_inventory_extra_callout' : 'review_ada_and_on_request_extra_callout';
}
