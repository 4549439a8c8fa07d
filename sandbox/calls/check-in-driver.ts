/*
 * Settles who drives the car and writes it into the progress of the open check-in. A driver comes
 * from a licence search or from the signed-in member, and confirm then merges what the app sends
 * with what is known, putting stored values where masked ones come back. Faults in the request
 * refuse it before anything is written. What remains open after that, such as a missing national
 * ID, is a condition: the data is kept, but the driver doesn't count as confirmed.
 */
import type { NationalId } from '../../src/client-library/records';
import type { Reader } from '../core/body';
import { anyRecord, date, list, oneOf, optional, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { findDriver } from '../data/licenses';
import type { License, StoredAddress } from '../data/people';
import type { CheckInProgress, TicketDriver } from '../data/reservations';
import { dayOf } from '../data/time';
import { conditions } from '../session/check-in';
import { isMasked, mask, maskEmail, maskWords } from '../session/masks';
import { isNamed, same } from './look-up';
import { openCheckIn } from './open-check-in';
import { findFaults } from './personal-data';
import { addressReader, country, licenseReader, phoneReader } from './personal-readers';
import { keepMasked, refuseFaults, signedIn } from './profile';

/** Who will drive: found by licence or membership, then confirmed. */
export const checkInDriverCalls: CallTable = {
  'POST ticket/associate': { session: 'member', memberOnly: true, answer: associate },
  'POST ticket/driver/searchByDriverLicense': { session: 'member', answer: search },
  'POST ticket/driver/confirm': { session: 'member', answer: confirm },
  'POST ticket/driver/ackYoungFee': {
    session: 'member',
    // This settles the question alone. The fee stays in the booking, where search put it.
    answer: context => {
      openCheckIn(context).progress.youngRenterFeeToAccept = false;
      return {};
    },
  },
};

function associate(context: CallContext) {
  const { reservation, progress } = openCheckIn(context);
  const member = signedIn(context.state);
  // Comes before the comparison of names, so a member who may not rent gets this answer for any
  // reservation.
  if (member.doNotRent) {
    throw refusal('TARQ_LOGIN_ACCOUNT_ERROR', 'We cannot rent to you. Please call us.');
  }
  if (!same(member.lastName, reservation.driver.lastName)) {
    throw refusal('TOVO_RENTAL_AUTH_MISMATCH_ERROR', 'This reservation is for somebody else.');
  }
  const { driver } = progress;
  // Of themselves the ticket may know more than the profile, such as a licence that has expired.
  if (!driver || !isNamed(driver, { first: member.firstName, last: member.lastName })) {
    // A deep copy, so the driver of the ticket and the member in the world state share no objects.
    progress.driver = structuredClone(member);
  }
  return {};
}

function search(context: CallContext) {
  const { reservation, progress } = openCheckIn(context);
  const query = read(context.body, {
    driver_license_number: text,
    country,
    issuing_authority: optional(text),
  });
  // The last name is that of the reservation, not of the request: a licence number is looked up
  // together with the person who booked.
  const found = findDriver(
    {
      number: query.driver_license_number,
      lastName: reservation.driver.lastName,
      country: query.country,
    },
    context.state.members,
    dayOf(context.now),
  );
  // Refused before the progress is touched, so the driver found earlier stays.
  if (found?.kind === 'DNR') throw refusal('ZOMQPV00102', 'We cannot rent to you. Please call us.');

  const isYoung = found?.kind === 'YOUNG';
  // A new search starts the driver over: confirmation and national IDs of the one before are
  // dropped, and if nobody is found the driver is emptied, so confirm then needs all details. The
  // fee is worked out from the reservation, so finding a young driver first and an older one next
  // takes it off again. A driver of kind OTHER comes without an address, which has to be sent.
  Object.assign(progress, {
    booking: { ...progress.booking, youngRenterFee: isYoung || reservation.booking.youngRenterFee },
    driver: found && { ...found.person, address: found.kind === 'OTHER' ? undefined : found.person.address },
    driverConfirmed: false,
    nationalIds: [],
    nationalIdMissing: found?.kind === 'ID',
    youngRenterFeeToAccept: isYoung,
  } satisfies Partial<CheckInProgress>);
  return {};
}

/** What is not sent stays as it is on file. A driver who isn't on file yet has to tell everything. */
function confirm(context: CallContext) {
  const { reservation, progress } = openCheckIn(context);
  const known = progress.driver;
  // Wraps a reader so that null, a missing value or an empty string gives what is on file. Without
  // a known driver the reader gets the empty value itself and can refuse it.
  const orKept =
    <T, Kept>(reader: Reader<T>, kept: (driver: TicketDriver) => Kept): Reader<T | Kept> =>
    (value, name) =>
      known && (value ?? '') === '' ? kept(known) : reader(value, name);

  const { national_ids: nationalIds, ...given } = read(context.body, {
    drivers_license: orKept(licenseLike(known?.license), driver => driver.license),
    address: orKept(addressLike(known?.address), driver => driver.address),
    email: orKept(
      (value, name) => keepMasked(text(value, name), name, known ? [known.email] : [], maskEmail),
      driver => driver.email,
    ),
    phones: orKept(list(phoneLike(known)), driver => driver.phones),
    national_ids: optional(list(nationalId)),
  });
  const { drivers_license: license, address, email, phones } = given;
  // The faults are gathered first and refused together, before the driver is replaced below.
  refuseFaults(
    findFaults(
      {
        email,
        postalCode: address?.postal,
        phoneNumbers: phones.map(phone => phone.phone_number),
        street: address?.street_addresses[0],
        birthDate: license.birthDate,
        // That the licence on file has expired is a condition of the ticket, and no fault of this request.
        licenseExpirationDate:
          license.expirationDate === known?.license.expirationDate ? undefined : license.expirationDate,
      },
      'check-in',
      dayOf(context.now),
    ),
  );

  // The request has no say in the name: it comes from the known driver or else from the
  // reservation.
  const { firstName, lastName } = known ?? reservation.driver;
  progress.driver = { firstName, lastName, license, address, email, phones };
  // An absent or empty list keeps the IDs given before.
  if (nationalIds?.length) Object.assign(progress, { nationalIds, nationalIdMissing: false });
  // Must follow the two writes above, because conditions reads the new driver and IDs from
  // progress. The address may still be undefined here, when a driver on file has none and none was
  // sent.
  progress.driverConfirmed = address !== undefined && conditions(progress, context).length === 0;
  return {};
}

/** The app sends back the licence as it was shown, or one that was typed: with the state as who issued it. */
function licenseLike(stored: License | undefined): Reader<License> {
  return (value, name) => {
    const sent = anyRecord(value, name);
    const { country_code, country_content } = country(sent.country_code, `${name}.country_code`);
    // Stored values fill gaps only for a licence of the same country. Otherwise a new foreign
    // licence would take over the old issue date and authority.
    const onFile = stored?.countryCode === country_code ? stored : undefined;
    // The values on file come first and are overwritten by what was sent. withoutMasks leaves out
    // empty members, so these can't wipe a stored value. Number, birth date and expiration date
    // have no such fallback and have to be sent, if only masked.
    const given: Record<string, unknown> = {
      license_issue_date: onFile?.issueDate,
      issuing_authority: onFile?.issuingAuthority,
      country_subdivision_code: onFile?.subdivisionCode,
      ...withoutMasks(sent, name, {
        license_number: [onFile?.number, mask],
        date_of_birth: [onFile?.birthDate, maskWords],
        license_issue_date: [onFile?.issueDate, maskWords],
        license_expiration_date: [onFile?.expirationDate, maskWords],
      }),
    };
    // Here the authority is the state: 'NY' sent as issuing_authority becomes the subdivision
    // code. It is read from sent, as the one in given may come from the file.
    if (country_content.issuing_authority_type === 'PROVINCIAL') {
      given.country_subdivision_code = sent.issuing_authority ?? given.country_subdivision_code;
    }
    return { ...licenseReader(given, name), birthDate: date(given.date_of_birth, `${name}.date_of_birth`) };
  };
}

function addressLike(stored: StoredAddress | undefined): Reader<StoredAddress> {
  return (value, name) =>
    addressReader(
      withoutMasks(anyRecord(value, name), name, {
        postal: [stored?.postal, maskWords],
        country_subdivision_code: [stored?.country_subdivision_code, maskWords],
      }),
      name,
    );
}

/**
 * A masked number is compared with all phones on file, so it needn't come back in its old
 * position.
 */
function phoneLike(known: TicketDriver | undefined): typeof phoneReader {
  const stored = known?.phones.map(phone => phone.phone_number) ?? [];
  return (value, name) => {
    const phone = phoneReader(value, name);
    return { ...phone, phone_number: keepMasked(phone.phone_number, name, stored, mask) };
  };
}

const nationalId: Reader<NationalId> = (value, name) => {
  const given = record({
    id_type: oneOf('PASSPORT', 'ID_CARD'),
    id_number: text,
    expiration_date: date,
    issuing_country: country,
  })(value, name);
  // The country is read as a record, but an ID keeps just its code: 'GBR' is stored as 'GB'.
  return { ...given, issuing_country: given.issuing_country.country_code };
};

/** The members that have a value, with what is on file in the place of what comes back as it was hidden. */
function withoutMasks(
  sent: Record<string, unknown>,
  name: string,
  hidden: Record<string, [stored: string | undefined, hide: (value: string) => string]>,
): Record<string, unknown> {
  // Only null, undefined and the empty string count as no value; 0 and false stay.
  const members = Object.entries(sent).filter(([, value]) => value != null && value !== '');
  return Object.fromEntries(
    members.map(([member, value]) => {
      // A member without an entry in hidden has no hide function and passes unchanged, as does a
      // value without masking.
      const [stored, hide] = hidden[member] ?? [];
      if (!hide || typeof value !== 'string' || !isMasked(value)) return [member, value];
      // With nothing on file the member becomes undefined, so the hidden characters themselves
      // don't reach the reader.
      return [member, stored && keepMasked(value, `${name}.${member}`, [stored], hide)];
    }),
  );
}
