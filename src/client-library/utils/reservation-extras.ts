// Filled next.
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
export function getFormattedReservationExtras(): Extra[] | FormattedExtras {
  return [];
}

/** The rate of the chosen class for a charge type, "PAYLATER" when absent; an empty record when there is none. */
export function getVehicleRatesFromReservation(source: {
  reservation: ReservationWithRates;
  chargeType?: ChargeType;
}): Partial<VehicleRate>;
export function getVehicleRatesFromReservation() {
  return {};
}

export function getSelectedExtrasFromReservation(source: {
  reservation: ReservationWithRates;
  chargeType?: ChargeType;
}): ExtraSelection[];
export function getSelectedExtrasFromReservation() {
  return [];
}
