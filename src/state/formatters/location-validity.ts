const closedValidities: readonly (string | undefined)[] = [
  'INVALID_ALL_DAY',
  'DROPOFF_INVALID',
  'INVALID_AT_THAT_TIME',
  'PICKUP_INVALID',
  'CLOSED',
  'BOTH_CLOSED',
];

/** Whether a branch is closed at the time that was asked for. */
export const isLocationValidityClosed = (validity?: { validityType?: string }): boolean =>
  closedValidities.includes(validity?.validityType);
