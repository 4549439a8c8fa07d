import type { Branch, LogisticsStop, SiteRule } from '../../src/client-library/records';
import { list, oneOf, optional, record, text } from '../core/body';
import { refusal } from '../core/call';
import type { BookedReservation } from '../data/reservations';

/** Where the car is brought to and fetched from, and how the renter arrives. */

const WALKS_IN = 'WU';

export const airlineReader = record({ code: optional(text), flight_number: optional(text) });

export function airlineOf(
  given: ReturnType<typeof airlineReader> | undefined,
  { airline_details: airlines }: Branch,
): BookedReservation['airline'] {
  if (!given?.code) return undefined;
  if (given.code !== WALKS_IN && !airlines.some(({ code }) => code === given.code)) {
    throw refusal('SANDBOX_REFUSED', `airline_information.code "${given.code}" does not fly to this branch`);
  }
  return { code: given.code, flightNumber: given.flight_number };
}

export const stopReader = record({
  type: oneOf('STANDARD', 'RESTRICTED'),
  restricted_site_id: optional(text),
  address: record({
    street_addresses: optional(list(optional(text))),
    city: optional(text),
    state: optional(text),
    postal: optional(text),
    country_code: optional(text),
  }),
  phone: optional(record({ phone_number: optional(text) })),
  comments: optional(text),
});

/** What was agreed for a booking can stay while it is changed, also without a company that offers it. */
export const asAgreed = (booked: LogisticsStop | undefined): SiteRule | undefined =>
  booked?.type && { type: booked.type, restricted_site_details: [] };

/** A stop as the company's contract allows it: at any address, or only at certain sites. */
export function stopAt(
  given: ReturnType<typeof stopReader> | undefined,
  name: 'delivery' | 'collection',
  rule: SiteRule | undefined,
): LogisticsStop | undefined {
  if (!given) return undefined;
  if (given.type !== rule?.type) throw refusal('SANDBOX_REFUSED', `${name} is not offered in this form`);

  const { state, street_addresses: lines = [], ...address } = given.address;
  const [street] = lines;
  const stop = {
    type: given.type,
    phone: given.phone?.phone_number ? { phone_number: given.phone.phone_number } : undefined,
    comments: given.comments ?? '',
  };
  if (given.type === 'STANDARD') {
    if (!street) throw refusal('SANDBOX_REFUSED', `${name}.address.street_addresses[0] is missing`);
    const streets = lines.map(line => line ?? '');
    return { ...stop, address: { ...address, street_addresses: streets, country_subdivision_code: state } };
  }

  // A site that comes back from an earlier booking has only its address.
  const site = rule.restricted_site_details.find(each =>
    given.restricted_site_id
      ? each.restricted_site_id === given.restricted_site_id
      : each.restricted_site_addresses[0] === street,
  );
  if (!site) throw refusal('SANDBOX_REFUSED', `${name}.restricted_site_id is not a site of this contract`);
  return {
    ...stop,
    address: {
      street_addresses: site.restricted_site_addresses,
      city: site.restricted_site_city,
      postal: site.restricted_site_postal_code,
      country_code: site.restricted_site_country,
    },
  };
}
