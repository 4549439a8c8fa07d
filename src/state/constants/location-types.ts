/** A branch's `location_type`, or the code of its first indicator. */
export const LocationTypes = {
  airport: 'airport',
  city: 'city',
  port: 'POC',
  train: 'TRN',
  exotics: 'EXC',
  truck: 'TR',
  truck_alternative: 'TRUCK',
} as const;
