/*
 * Turns the booking in the state into the input for the vehicle class filters. The thunk reads the
 * booking when it is dispatched, has one helper order its classes and another describe its
 * filters, and hands both to the shared filter composer under the key "car_classes". The helpers
 * touch no state and can be called on their own.
 */
import type {
  FilterDefinition,
  Reservation,
  SegmentDefinition,
  VehicleClass,
  VehicleFilter,
  VehicleFilterCode,
} from '../../records';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { getVehicleSelectLabelByCode, reservationPath } from '../../utils/reservation-details';
import { composeFiltersUiShape } from '../filters';

/** A class to choose from; the one of the earlier booking is marked. */
type ListedVehicleClass = VehicleClass & { previously_selected?: boolean };

/** Builds the filters of the vehicle classes in the booking. */
export function initVehicleSelectFilters({
  filter_codes = ['CLASS', 'TRANSMISSION', 'PASSENGERS'],
  previously_selected,
  segments = [],
  show_unavailable,
}: {
  filter_codes?: VehicleFilterCode[];
  /** The code of the class to put first. */
  previously_selected?: string;
  segments?: SegmentDefinition[];
  show_unavailable?: boolean;
} = {}): Thunk {
  return (dispatch, getState) => {
    const reservation: Partial<Reservation> = readPlain(getState(), reservationPath()) ?? {};
    const { car_classes_filters: filters = [] } = reservation;
    // The segment for earlier choices goes in front only when the caller passes segments; an empty
    // list stays empty. Without filters in the booking, `filters` and `labelFn` are left out
    // altogether.
    dispatch(
      composeFiltersUiShape({
        items: getVehicleSelectCarClasses(reservation, {
          pull_to_top: previously_selected,
          show_unavailable,
        }),
        storeKey: 'car_classes',
        segments:
          segments.length > 0 ? [{ keyPath: 'previously_selected', values: true }, ...segments] : segments,
        ...(filters.length > 0 && {
          filters: getVehicleSelectFiltersArr(filter_codes, filters),
          labelFn: code => getVehicleSelectLabelByCode(filters, code as string),
        }),
      }),
    );
  };
}

/** The classes in the order in which they are shown. */
export function getVehicleSelectCarClasses(
  reservation: Partial<Reservation> & {
    modification_constraints?: { original_car_class_unavailable?: boolean };
  },
  { pull_to_top, show_unavailable = true }: { pull_to_top?: string; show_unavailable?: boolean } = {},
): ListedVehicleClass[] {
  const { car_class_details: booked, car_classes = [], modification_constraints } = reservation;
  const isBookedGone = modification_constraints?.original_car_class_unavailable;
  const first: ListedVehicleClass[] = [];
  const others: ListedVehicleClass[] = [];
  for (const carClass of car_classes as ListedVehicleClass[]) {
    // A given code decides alone: classes marked as chosen earlier then stay among the others,
    // still marked.
    const isFirst = pull_to_top ? carClass.code === pull_to_top : carClass.previously_selected === true;
    // Each match goes before the ones found so far, so B followed by D gives D, B. The copy keeps
    // the mark out of the record that was passed in.
    if (isFirst) first.unshift({ ...carClass, previously_selected: true });
    else others.push(carClass);
  }
  return [
    ...(booked && isBookedGone && show_unavailable ? [{ ...booked, previously_selected: true }] : []),
    ...first,
    ...others,
  ];
}

/** One place for each code; it stays empty when the booking has no such filter. */
export function getVehicleSelectFiltersArr(
  filterCodes: readonly VehicleFilterCode[],
  filters: readonly VehicleFilter[],
): (FilterDefinition | undefined)[] {
  // Results keep the positions of the codes, so the list can contain undefined. When several
  // filters share a code, the last one counts.
  return filterCodes.map(code => {
    const filter = filters.filter(({ filter_code }) => filter_code === code).at(-1);
    return filter && { category: filter.filter_description, keyPath: `filters.${code}.filter_code` };
  });
}
