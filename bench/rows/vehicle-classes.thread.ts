/*
 * Measures one change of the vehicle filter together with the selecting and sorting that follow
 * it, in session parses. The classes come from the large session and are repeated up to 60, and
 * the filter is set up once before the measured work begins.
 */
import type { VehicleClass } from '../../src/client-library/records';
import { arrangeClasses } from '../../src/screens/vehicle/VehicleClass/class-list';
import { applyVehicleFilters, createVehicleFilter } from '../../src/services/booking/vehicle-list-filter';
import { VehicleSortingOptions } from '../../src/state/constants/booking';
import { globalState } from '../../src/state/global-store';
import { selectFilteredVehicleList } from '../../src/state/selectors/content';
import '../../src/state/store';
import { inSessionParses } from '../measure';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [
  { name: 'filtering and sorting 60 vehicle classes', unit: 'SP', goal: 0.5, measure: filterAndSort },
];

function filterAndSort(): Promise<number> {
  const offered = largeSession().prax.reservation?.car_classes ?? [];
  // Goes round the offered classes: if there were 7, number 8 would copy the second. The code is
  // replaced so that no two of the 60 share one.
  const classes = Array.from({ length: 60 }, (_, index) => ({
    ...offered[index % offered.length],
    code: `C${index}`,
  })) as VehicleClass[];
  createVehicleFilter(classes);
  let turn = false;
  return inSessionParses(() => {
    // The choice alternates between [true, false] and [true], so each call has a new filter to
    // apply.
    turn = !turn;
    // The same choice again would be no change.
    applyVehicleFilters({ mileage: turn ? [true, false] : [true] });
    arrangeClasses({
      classes: selectFilteredVehicleList(globalState()),
      wanted: [],
      order: VehicleSortingOptions.PRICE_LOW_TO_HIGH,
    });
  });
}
