/*
 * Builds the reader for the driver's details, filling what was left out from data on file. The
 * candidates are the driver of the booking under change and the member once per phone; the first
 * of them supplies the defaults, while all of them count when a masked value comes in. The reader
 * for single values, known, is shared by names, e-mail and phone number.
 */
import type { Reader } from '../core/body';
import { flag, optional, record, text } from '../core/body';
import { refusal } from '../core/call';
import type { Member } from '../data/people';
import type { Driver } from '../data/reservations';
import { driverFrom } from '../data/reservations';
import { mask, maskEmail } from '../session/masks';
import { isEmail } from './personal-data';
import { country } from './personal-readers';
import { keepMasked } from './profile';

/**
 * Reads who will drive. What is left out comes from the driver of the reservation under change or from the member;
 * a guest's new booking has neither and must name everything.
 */
export function driverReader(booked: Driver | undefined, member: Member | undefined): Reader<Driver> {
  // The booked driver stands first and so wins over the profile. A member without phones adds no
  // entry, and then must name everything like a guest.
  const onFile = [
    ...(booked ? [booked] : []),
    // A member may choose any phone of the profile.
    ...(member?.phones.map(phone => driverFrom({ ...member, phones: [phone] })) ?? []),
  ];
  const [usual] = onFile;

  const known =
    (from: (driver: Driver) => string, hide?: (value: string) => string): Reader<string> =>
    (value, name) => {
      // An empty value on file is no fallback: the field is then required, as if nobody were
      // known.
      const given = usual && from(usual) ? (optional(text)(value, name) ?? from(usual)) : text(value, name);
      // Only values with a hide function are compared with those on file; names pass an empty
      // list.
      return keepMasked(given, name, hide ? onFile.map(from) : [], hide ?? String);
    };
  const email = known(driver => driver.email, maskEmail);

  return (value, name) => {
    const given = record({
      first_name: known(driver => driver.firstName),
      last_name: known(driver => driver.lastName),
      email_address: (address, path) => {
        // The format is checked on the result of email, not on the raw input, which may be masked.
        const read = email(address, path);
        if (!isEmail(read)) throw refusal('SANDBOX_REFUSED', `${path} is not an e-mail address`);
        return read;
      },
      // With a known driver a missing phone is read as an empty object, so each part can fall back
      // by itself.
      phone: (phone, path) =>
        record({
          phone_number: known(driver => driver.phone.number, mask),
          country_code: optional(country),
          phone_type: optional(text),
        })(phone ?? (usual && {}), path),
      request_email_promotions: optional(flag),
    })(value ?? (usual && {}), name);
    // An explicit false for the offers stands, as ?? only replaces what is missing.
    return {
      firstName: given.first_name,
      lastName: given.last_name,
      email: given.email_address,
      phone: {
        number: given.phone.phone_number,
        countryCode: given.phone.country_code?.country_code ?? usual?.phone.countryCode ?? 'GB',
        type: given.phone.phone_type ?? usual?.phone.type ?? 'MOBILE',
      },
      wantsOffers: given.request_email_promotions ?? usual?.wantsOffers ?? false,
    };
  };
}
