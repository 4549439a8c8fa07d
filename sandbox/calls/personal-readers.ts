/*
 * Reads addresses, licences and phones from a request and returns them in the form that is stored.
 * Each reader first checks the shape, and country codes become Country objects on the way. For
 * addresses and licences the rules of that country follow, and allOrFaults throws all broken ones
 * together or returns the value. An unknown country is refused at once, since there would be no
 * rules to go by.
 */
import type { Country, Phone } from '../../src/client-library/records';
import type { Reader } from '../core/body';
import { count, date, list, oneOf, optional, record, text } from '../core/body';
import { Refusal, refusal } from '../core/call';
import { countryRegions, findCountry } from '../data/countries';
import type { License, StoredAddress } from '../data/people';
import { isMasked } from '../session/masks';

/** How addresses, licences and phones arrive, and what each country asks of them. */

/** A line that may be empty, such as the second one of a street address. */
const line: Reader<string> = (value, name) => optional(text)(value, name) ?? '';

/** A code with two or three letters. */
export const country: Reader<Country> = (value, name) => {
  const found = findCountry(text(value, name));
  if (!found) throw refusal('SANDBOX_REFUSED', `${name} is not a country that we know`);
  return found;
};

export const addressReader: Reader<StoredAddress> = (value, name) => {
  const given = record({
    street_addresses: list(line),
    city: text,
    postal: optional(text),
    country_code: country,
    country_subdivision_code: optional(text),
  })(value, name);
  // The field country_code holds a whole Country by now. Its rules are used here, and only its
  // short code goes into the stored address.
  const { country_content: rules, country_code } = given.country_code;
  const subdivision = given.country_subdivision_code;
  // The mask test runs over the whole value as JSON, so that one hidden character anywhere refuses
  // the address and cannot replace the real text on file.
  return allOrFaults({ ...given, country_code }, [
    isMasked(JSON.stringify(value)) && `${name} holds hidden characters`,
    !given.street_addresses[0] && `${name}.street_addresses[0] is missing`,
    rules.postal_code_type && !given.postal && `${name}.postal is missing`,
    stateFault(given.country_code, subdivision, `${name}.country_subdivision_code`),
  ]);
};

/** A licence without what stands on file already: its number may be masked, and the birth date is not sent. */
export const licenseReader: Reader<Omit<License, 'birthDate'>> = (value, name) => {
  const given = record({
    country_code: country,
    license_number: text,
    license_issue_date: optional(date),
    license_expiration_date: optional(date),
    issuing_authority: optional(text),
    country_subdivision_code: optional(text),
  })(value, name);
  const { country_content: rules, country_code } = given.country_code;
  // Only PROVINCIAL countries keep the subdivision, and only the others keep the issuing
  // authority. The one that doesn't fit the country is dropped without a fault.
  const byState = rules.issuing_authority_type === 'PROVINCIAL';
  const subdivision = byState ? given.country_subdivision_code : undefined;
  // An issue date is likewise dropped where the country marks it UNSUPPORTED. Dates are missed
  // only where they are MANDATORY, and the authority only where it is CENTRAL.
  return allOrFaults(
    {
      countryCode: country_code,
      number: given.license_number,
      issueDate: rules.license_issue_date === 'UNSUPPORTED' ? undefined : given.license_issue_date,
      expirationDate: given.license_expiration_date,
      issuingAuthority: byState ? undefined : given.issuing_authority,
      subdivisionCode: subdivision,
    },
    [
      rules.license_issue_date === 'MANDATORY' &&
        !given.license_issue_date &&
        `${name}.license_issue_date is missing`,
      rules.license_expiry_date === 'MANDATORY' &&
        !given.license_expiration_date &&
        `${name}.license_expiration_date is missing`,
      rules.issuing_authority_type === 'CENTRAL' &&
        !given.issuing_authority &&
        `${name}.issuing_authority is missing`,
      byState && stateFault(given.country_code, subdivision, `${name}.country_subdivision_code`),
    ],
  );
};

export const phoneReader: Reader<Phone> = (value, name) => {
  const given = record({
    phone_number: text,
    phone_type: optional(oneOf('HOME', 'MOBILE', 'WORK', 'FAX', 'OTHER')),
    priority: optional(count),
    country_code: optional(country),
  })(value, name);
  // The spread comes first, so that the default type and the short country code replace what was
  // read. Without a country the code stays undefined.
  return {
    ...given,
    phone_type: given.phone_type ?? 'MOBILE',
    country_code: given.country_code?.country_code,
  };
};

/**
 * Returns the fault as text, or false when there is none. A country with regions needs a state
 * that equals one of their codes exactly. In a country without regions a missing state is fine,
 * but a given one is refused, as it can match nothing.
 */
function stateFault(where: Country, state: string | undefined, name: string): string | false {
  const states = countryRegions(where);
  if (!state) return states.length > 0 && `${name} is missing`;
  return (
    !states.some(({ country_subdivision_code: code }) => code === state) &&
    `${name} is not a state of ${where.country_name}`
  );
}

/**
 * Falsy entries are rules that were met. The value is built before its faults are known, and
 * leaves here only when there are none. With the city's postal code and the state both missing,
 * the app gets two messages in one Refusal.
 */
function allOrFaults<T>(value: T, faults: (string | false | undefined)[]): T {
  const messages = faults.flatMap(fault => (fault ? refusal('SANDBOX_REFUSED', fault).messages : []));
  if (messages.length > 0) throw new Refusal(messages);
  return value;
}
