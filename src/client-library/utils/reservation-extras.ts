import type { ChargeType, Extra, ExtraSelection, Reservation, VehicleExtras, VehicleRate } from '../records';

/** Extras by what happens to them. `selected` are those with a quantity, whatever their status. */
export type ExtrasGroups = Record<ExtrasGroup, Extra[]>;

export type ExtrasGroup = 'all' | 'charged' | 'included' | 'mandatory' | 'optional' | 'selected' | 'waived';

export type FormattedExtras = Record<'equipment' | 'fuel' | 'insurance', ExtrasGroups>;

type ReservationWithRates = Pick<Partial<Reservation>, 'car_class_details'> | null | undefined;

/** One group of all extras: equipment, then fuel, then insurance. */
export function getFormattedReservationExtras(source: {
  extras?: Partial<VehicleExtras>;
  status: ExtrasGroup;
}): Extra[];
/** All groups by kind. */
export function getFormattedReservationExtras(source: {
  extras?: Partial<VehicleExtras>;
  status?: undefined;
}): FormattedExtras;
export function getFormattedReservationExtras({
  extras,
  status,
}: {
  extras?: Partial<VehicleExtras>;
  status?: ExtrasGroup;
}): Extra[] | FormattedExtras {
  const equipment = enrichExtras(extras?.equipment);
  const fuel = enrichExtras(extras?.fuel);
  const insurance = enrichExtras(extras?.insurance);
  return status
    ? [...equipment[status], ...fuel[status], ...insurance[status]]
    : { equipment, fuel, insurance };
}

/** The rate of the chosen class for a charge type, "PAYLATER" when absent; an empty record when there is none. */
export function getVehicleRatesFromReservation({
  reservation,
  chargeType = 'PAYLATER',
}: {
  reservation: ReservationWithRates;
  chargeType?: ChargeType;
}): Partial<VehicleRate> {
  const rates = reservation?.car_class_details?.vehicle_rates ?? [];
  return rates.find(rate => rate.charge_type === chargeType) ?? {};
}

export function getSelectedExtrasFromReservation(source: {
  reservation: ReservationWithRates;
  chargeType?: ChargeType;
}): ExtraSelection[] {
  const { extras } = getVehicleRatesFromReservation(source);
  return getFormattedReservationExtras({ extras, status: 'selected' }).map(
    ({ code, name, selected_quantity }) => ({ code, name, quantity: selected_quantity }),
  );
}

function enrichExtras(extras: Extra[] | null | undefined): ExtrasGroups {
  const all = extras ?? [];
  const withStatus = (status: Extra['status']) => all.filter(extra => extra.status === status);
  return {
    all,
    charged: withStatus('CHARGED'),
    included: withStatus('INCLUDED'),
    mandatory: withStatus('MANDATORY'),
    optional: withStatus('OPTIONAL'),
    selected: all.filter(({ selected_quantity }) => selected_quantity > 0),
    waived: withStatus('WAIVED'),
  };
}
