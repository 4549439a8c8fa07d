import type { LogisticsStop } from '@/client-library/records';

/** Whether the car is collected where it was delivered. Two absent stops are equal. */
export function isCollectionEqualToDelivery(
  delivery: LogisticsStop | undefined,
  collection: LogisticsStop | undefined,
): boolean {
  const ours = partsOf(delivery);
  const theirs = partsOf(collection);
  return ours.every((part, index) => part === theirs[index]);
}

const partsOf = (stop?: LogisticsStop) => [
  stop?.address.street_addresses?.[0],
  stop?.address.street_addresses?.[1],
  stop?.address.city,
  stop?.address.postal,
  stop?.phone?.phone_number,
];
