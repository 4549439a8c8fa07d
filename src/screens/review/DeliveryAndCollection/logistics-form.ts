import { get, set, type FieldErrors } from 'react-hook-form';

import type { LogisticsStop, SiteRule } from '@/client-library/records';
import { ProfilePhoneType } from '@/foundation/constants/profile-phone-types';
import { splitNumberToCall } from '@/services/booking/number-to-call';
import type { DeliveryCollectionEntry } from '@/state/app-ui-state';
import { DeliveryCollectionTypeConstants } from '@/state/constants/booking';

/** What is typed for both ends of the rental. What a side doesn't ask for stays as it is. */
export type LogisticsForm = Record<LogisticsSide, StopForm>;
export type LogisticsSide = 'delivery' | 'collection';

interface StopForm extends LogisticsStop {
  address: DeliveryCollectionEntry['address'] & { street_addresses: string[] };
  phone: NonNullable<DeliveryCollectionEntry['phone']>;
}

/** One side as the account offers it and the renter wants it. */
export interface SideChoice {
  isAllowed: boolean;
  isChecked: boolean;
  /** Without one any address will do. */
  details?: SiteRule;
  /** Of the chosen site; empty before. */
  siteId: string;
}

export const isWanted = ({ isAllowed, isChecked }: SideChoice): boolean => isAllowed && isChecked;
export const isRestricted = ({ details }: SideChoice): boolean =>
  details?.type === DeliveryCollectionTypeConstants.RESTRICTED;

/** Whether the car can be fetched where it was brought: both sides have an address of their own for that. */
export const canBeSame = (choices: Record<LogisticsSide, SideChoice>): boolean =>
  isWanted(choices.delivery) && !isRestricted(choices.delivery) && !isRestricted(choices.collection);

/** The country of its address, and the one of its phone. */
export const blankStop = (country_code: string, phoneCountry: string): StopForm => ({
  address: { street_addresses: ['', ''], city: '', state: '', postal: '', country_code },
  comments: '',
  phone: { phone_number: '', phone_type: ProfilePhoneType.HOME, country_code: phoneCountry },
  type: DeliveryCollectionTypeConstants.STANDARD,
});

export function startStop(
  entry: DeliveryCollectionEntry | null | undefined,
  countryCode: string,
  phoneCountry: string,
): StopForm {
  const blank = blankStop(countryCode, phoneCountry);
  const { address = blank.address, comments = '', phone = blank.phone } = entry ?? {};
  // There is a field for the second line, also when an earlier booking had none.
  const [street = '', ...moreLines] = address.street_addresses ?? [];
  const street_addresses = [street, ...(moreLines.length > 0 ? moreLines : [''])];
  return {
    ...blank,
    address: { ...address, street_addresses },
    comments,
    // A number without a code is one of the place.
    phone: {
      country_code: address.country_code || countryCode,
      ...phone,
      ...splitNumberToCall(phone.phone_number),
    },
  };
}

const addressFields = ['address.street_addresses.0', 'address.city', 'address.postal', 'phone.phone_number'];

/** The required fields that a side shows and that are still empty. */
export function findMissing(
  form: LogisticsForm,
  choices: Record<LogisticsSide, SideChoice>,
  isSame: boolean,
): FieldErrors<LogisticsForm> {
  const errors: FieldErrors<LogisticsForm> = {};
  for (const side of ['delivery', 'collection'] as const) {
    const choice = choices[side];
    if (!isWanted(choice) || (side === 'collection' && isSame)) continue;
    for (const field of isRestricted(choice) ? ['phone.phone_number'] : addressFields) {
      const name = `${side}.${field}`;
      const value: unknown = get(form, name);
      if (typeof value !== 'string' || !value.trim()) set(errors, name, { type: 'required', message: '' });
    }
  }
  return errors;
}

/** The site that was chosen before. The server sends only its address. */
export function findSiteId(entry?: DeliveryCollectionEntry | null, details?: SiteRule): string {
  if (!entry || entry.restricted_site_id) return entry?.restricted_site_id ?? '';
  const { street_addresses = [], city = '', postal = '' } = entry.address;
  const site = details?.restricted_site_details?.find(
    ({ restricted_site_addresses: lines, restricted_site_city, restricted_site_postal_code }) =>
      isSameText(
        [...lines, restricted_site_city, restricted_site_postal_code],
        [...street_addresses, city, postal],
      ),
  );
  return site?.restricted_site_id ?? '';
}

const isSameText = (a: string[], b: string[]): boolean =>
  a.join('').replace(/\s/g, '').toLowerCase() === b.join('').replace(/\s/g, '').toLowerCase();

/** Of several sites one has to be chosen. */
export const verifyDeliveryCollectionData = (choice: SideChoice): boolean => {
  const sites = choice.details?.restricted_site_details ?? [];
  return (
    !isWanted(choice) ||
    !isRestricted(choice) ||
    sites.length < 2 ||
    sites.some(site => site.restricted_site_id === choice.siteId)
  );
};

/** What the booking takes from a side; nothing from one that isn't wanted. */
export function entryOf(choice: SideChoice, stop: StopForm): DeliveryCollectionEntry | undefined {
  if (!isWanted(choice)) return undefined;
  if (!choice.details || !isRestricted(choice)) return stop;
  const { type, restricted_site_details: sites = [] } = choice.details;
  const site =
    sites.length === 1
      ? sites[0]
      : sites.find(({ restricted_site_id }) => restricted_site_id === choice.siteId);
  return {
    address: {
      city: site?.restricted_site_city ?? '',
      country_code: site?.restricted_site_country ?? '',
      state: site?.restricted_site_state ?? '',
      postal: site?.restricted_site_postal_code ?? '',
      street_addresses: site?.restricted_site_addresses ?? [],
    },
    comments: '',
    phone: {
      phone_type: stop.phone.phone_type ?? ProfilePhoneType.HOME,
      phone_number: stop.phone.phone_number,
      country_code: stop.phone.country_code,
    },
    type,
    restricted_site_id: site?.restricted_site_id,
  };
}
