import { getLocationPin, pins, type PinnedLocation } from '.';

const closedForReturn = (validityType: string): PinnedLocation => ({
  isClosedAtReturn: true,
  isSoldOut: true,
  additional_data: { dropoff_validity: { validityType } },
});

test.each<[type: string, brand: string, location: PinnedLocation, pin: keyof typeof pins]>([
  ['airport', 'KOVARA', {}, 'mediumAirport'],
  ['FAVORITE', 'KOVARA', {}, 'mediumFavorite'],
  ['FAVORITE', 'ZORVI', {}, 'mediumZorvi'],
  ['RAIL', 'zorvi', {}, 'mediumTrain'],
  ['', 'KOVARA', {}, 'mediumKovara'],
  ['TRUCK', 'KOVARA', { isClosedAtPickup: true, isSoldOut: true }, 'mediumTruckClosed'],
  ['CITY', 'PELLMARK', closedForReturn('INVALID_ALL_DAY'), 'mediumPellmarkClosed'],
  ['CITY', 'PELLMARK', closedForReturn('VALID_AFTER_HOURS'), 'smallPellmarkSoldOut'],
])('the pin of a branch of type "%s" and brand %s, with %j, is %s', (type, brand, location, pin) => {
  expect(getLocationPin(type, brand, { isSelected: false, location })).toBe(pins[pin]);
  const large = pin.replace(/^(medium|small)/, 'large') as keyof typeof pins;
  expect(getLocationPin(type, brand, { isSelected: true, location })).toBe(pins[large]);
});
