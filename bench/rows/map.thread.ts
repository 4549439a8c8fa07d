import { searchCalls } from '../../sandbox/calls/search';
import type { Branch, ClassAvailability } from '../../src/client-library/records';
import { getLocationPin } from '../../src/components/MapPins';
import { globalState } from '../../src/state/global-store';
import { selectFilteredLocations } from '../../src/state/selectors/filtered-locations';
import { contextWith } from '../../src/state/selectors/testing';
import { cacheUnavailableLocations, setSpatialLocations } from '../../src/state/slices/location';
import '../../src/state/store';
import { inSessionParses } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'lists and pins of 500 branches', unit: 'SP', goal: 1, measure: listBranches },
];

function listBranches(): Promise<number> {
  const states = [stateAfterAnswer('0'), stateAfterAnswer('1')];
  const select = selectFilteredLocations(false);
  let turn = 0;
  return inSessionParses(() => {
    turn = 1 - turn;
    const { filteredLocations, moreLocations } = select(states[turn] ?? globalState());
    const pins = [...filteredLocations, ...moreLocations].map(location =>
      getLocationPin(location.location_type, location.brand, { location, isSelected: false }),
    );
    if (pins.length !== 500) throw new Error(`There are ${pins.length} pins.`);
  });
}

/** Every fifth branch is closed, every seventh sold out, and every fourth in the building of the one before. */
function stateAfterAnswer(mark: string) {
  const context = { ...contextWith(), params: { country: 'GB' }, query: {} };
  const found = searchCalls['GET search:country/{country}']?.answer(context) as Branch[];
  const branches = Array.from({ length: 500 }, (_, index) => {
    const branch = found[index % found.length];
    const building = index % 4 === 3 ? index - 1 : index;
    const validityType = index % 5 === 0 ? 'INVALID_ALL_DAY' : 'VALID';
    return {
      ...branch,
      id: `${mark}-${index}`,
      gps: { latitude: 50 + building / 100, longitude: 0 },
      address: { ...branch?.address, street_addresses: [`${building} Main Road`] },
      additional_data: { ...branch?.additional_data, pickup_validity: { validityType } },
    };
  });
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
