/*
 * Checks which pins are drawn again when the branches are replaced by equal or slightly changed
 * ones. The mocked marker notes its testID whenever it renders, and splice(0) reads and empties
 * that list, so each expectation covers a single render.
 */
import { render } from '@testing-library/react-native';

import type { MapMarkerProps } from '@/platform/map-view';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import { BranchPins } from './BranchPins';

const mockDrawn: (string | undefined)[] = [];
jest.mock('@/platform/map-view', () => ({
  MapMarker: ({ testID }: MapMarkerProps) => {
    mockDrawn.push(testID);
    return null;
  },
}));

/**
 * Has to stay the same function between renders, as a new one would count as a changed prop for
 * each pin.
 */
const onIconPress = () => undefined;
const pinsOf = (locations: Partial<FoundBranch>[], selectedId?: string) => (
  <BranchPins locations={locations as FoundBranch[]} selectedId={selectedId} onIconPress={onIconPress} />
);

const found = (): Partial<FoundBranch>[] =>
  ['a', 'b', 'c'].map((id, longitude) => ({ id, brand: 'KOVARA', gps: { latitude: 50, longitude } }));

test('a new search draws only the pins that have changed, and none without a place', () => {
  const { rerender } = render(pinsOf([...found(), { id: 'nowhere' }]));
  expect(mockDrawn.splice(0)).toEqual(['a', 'b', 'c']);
  rerender(pinsOf(found()));
  expect(mockDrawn.splice(0)).toEqual([]);
  rerender(pinsOf([{ ...found()[0], isSoldOut: true }, ...found().slice(1)], 'b'));
  expect(mockDrawn.splice(0)).toEqual(['a', 'b']);
});
