/*
 * Measures, without a screen, how long it takes to select the two lists of branches from the state
 * and to get a pin for each entry. Two states are prepared in the app's store beforehand, and the
 * callback switches between them, so no run reads the same state as the one before.
 */
import type { Branch, ClassAvailability } from '../../src/client-library/records';
import { getLocationPin } from '../../src/components/MapPins';
import { globalState } from '../../src/state/global-store';
import { selectFilteredLocations } from '../../src/state/selectors/filtered-locations';
import { cacheUnavailableLocations, setSpatialLocations } from '../../src/state/slices/location';
import '../../src/state/store';
import { MANY, manyBranches } from '../many-branches';
import { inSessionParses } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'lists and pins of 500 branches', unit: 'SP', goal: 1, measure: listBranches },
];

function listBranches(): Promise<number> {
  // Both come from the same store, one after the other, which relies on the first staying as it
  // was while the second is made.
  const states = [stateAfterAnswer('0'), stateAfterAnswer('1')];
  const select = selectFilteredLocations(false);
  let turn = 0;
  return inSessionParses(() => {
    turn = 1 - turn;
    // The turn is 0 or 1, so the fallback serves only the type.
    const { filteredLocations, moreLocations } = select(states[turn] ?? globalState());
    const pins = [...filteredLocations, ...moreLocations].map(location =>
      getLocationPin(location.location_type, location.brand, { location, isSelected: false }),
    );
    // Sold out branches have to be in one of the lists too. A selector that lost some would
    // otherwise just seem faster.
    if (pins.length !== MANY) throw new Error(`There are ${pins.length} pins.`);
  });
}

/** Every seventh branch is sold out. */
function stateAfterAnswer(mark: string) {
  const branches = manyBranches(mark);
  const codes = Array.from({ length: 40 }, (_, index) => ({ code: `C${index}`, status: 'AVAILABLE' }));
  const availability = branches.map(({ id }, index) => ({
    pickup_location_id: id,
    return_location_id: id,
    no_vehicles_available: index % 7 === 0,
    car_classes: codes,
  }));
  setSpatialLocations(asAnswered<Branch[]>(branches));
  cacheUnavailableLocations(asAnswered<ClassAvailability[]>(availability));
  return globalState();
}

/** The engine reads records of an answer faster than those made of others. */
const asAnswered = <T>(answer: unknown): T => JSON.parse(JSON.stringify(answer)) as T;
