/*
 * Finds people by their licence, and turns them or newcomers into members. The search keeps
 * somebody without a membership in state.foundPeople, and the clone call accepts only an
 * individual_id that stands there, so it depends on an earlier search. Both ways of joining end in
 * enrol, which reads the body, gathers the faults in the data, and only after that draws a number,
 * stores the member and signs them in.
 */
import type { FoundProfile } from '../../src/client-library/records';
import { date, flag, list, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { FoundDriver } from '../data/licenses';
import { findDriver } from '../data/licenses';
import type { Member } from '../data/people';
import { newMembership } from '../data/people';
import { dayOf } from '../data/time';
import { addressRecord, licenseRecord, phoneRecord } from '../session/profile';
import { passwordFault } from './password';
import { findFaults } from './personal-data';
import { addressReader, country, licenseReader, phoneReader } from './personal-readers';
import { isEmailInUse, refuseFaults } from './profile';
import { signIn } from './sign-in';
import { verificationFor } from './verification';

/** Becoming a member, with or without a customer record that exists already. */
export const enrolmentCalls: CallTable = {
  'POST profile/searchProfileByDriverLicense': {
    answer: ({ body, state, now }) => {
      const query = read(body, { country, driver_license_number: text, last_name: text });
      const today = dayOf(now);
      const found = findDriver(
        { number: query.driver_license_number, lastName: query.last_name, country: query.country },
        state.members,
        today,
      );
      if (!found) throw refusal('PRAX_NO_SEARCH_RESULT', 'We found nobody with this licence.');
      // Refused before foundProfile runs, so such a person is neither described in the answer nor
      // put into foundPeople.
      if (found.kind === 'DNR') {
        throw refusal('TARQ_LOGIN_ACCOUNT_ERROR', 'We cannot rent to you. Please call us.');
      }
      const profile = foundProfile(found, today);
      // Kept under the id that the app sends back to profile/clone/KP; for a licence number X1
      // that is I-X1. Somebody who is a member already is not kept, as there is nothing to clone.
      if (!found.member) state.foundPeople[profile.profile.individual_id] = profile;
      return profile;
    },
  },

  'POST profile/createProfile': {
    session: 'member',
    answer: context => {
      // The result is dropped. This read is there so that a body whose verification is refused
      // never reaches enrol.
      read(context.body, { verification: verificationFor('CreateProfile') });
      return enrol(context);
    },
  },

  'POST profile/clone/KP': {
    session: 'member',
    answer: context => {
      // Reads the id alone; enrol reads the rest from the same body.
      const { individual_id: id } = read(context.body, { individual_id: text });
      if (!context.state.foundPeople[id]) {
        throw refusal('SANDBOX_REFUSED', 'individual_id is nobody who was found by licence');
      }
      delete context.state.foundPeople[id];
      return enrol(context, id);
    },
  },
};

/**
 * The knownId is that of a person found by licence. Without it, the individual id is made from the
 * new membership number.
 */
function enrol(context: CallContext, knownId?: string) {
  const { state, now } = context;
  const given = read(context.body, {
    first_name: text,
    last_name: text,
    date_of_birth: date,
    drivers_license: licenseReader,
    address: addressReader,
    phones: list(phoneReader),
    email: text,
    password: text,
    preference: record({ email_preference: record({ special_offers: flag }) }),
    terms_and_conditions: record({ accept_decline: flag }),
    request_origin_channel: text,
  });
  const name = { firstName: given.first_name, lastName: given.last_name };
  // Brings the body into the form that findFaults judges. A postal code can be undefined here, for
  // countries that have none, and is then not judged.
  const data = {
    email: given.email,
    emailInUse: isEmailInUse(given.email, state),
    postalCode: given.address.postal,
    phoneNumbers: given.phones.map(phone => phone.phone_number),
    street: given.address.street_addresses[0],
    birthDate: given.date_of_birth,
    licenseExpirationDate: given.drivers_license.expirationDate,
  };
  // Personal data, password and terms are joined into one list, so that a single answer can report
  // them all. passwordFault and refusal return a Refusal without throwing it, which is why its
  // messages can be spread in. This has to stand before the counter and the members are changed.
  refuseFaults([
    ...findFaults(data, 'enrolment', dayOf(now)),
    ...(passwordFault(given.password, name)?.messages ?? []),
    ...(given.terms_and_conditions.accept_decline
      ? []
      : refusal('SANDBOX_REFUSED', 'terms_and_conditions are not accepted').messages),
  ]);

  // Raised before use, so that the number is a new one: after 7 the next member is K8, with I-K8
  // as the individual id if none is known.
  state.lastNumbers.member += 1;
  const number = `K${state.lastNumbers.member}`;
  // The defaults of newMembership come first, so that the given data win over them.
  const member: Member = {
    ...newMembership(),
    ...name,
    number,
    individualId: knownId ?? `I-${number}`,
    email: given.email.toLowerCase(),
    password: given.password,
    phones: given.phones,
    address: given.address,
    license: { ...given.drivers_license, birthDate: given.date_of_birth },
    specialOffers: given.preference.email_preference.special_offers,
  };
  // Stored before the sign-in, because a session names its member by this key.
  state.members[number] = member;
  signIn(member, context);
  return {};
}

/** Tells as much of a person as the kind of their licence allows, and nothing masked. */
function foundProfile({ kind, person, member }: FoundDriver, today: string): FoundProfile {
  return {
    profile: {
      individual_id: member?.individualId ?? `I-${person.license.number}`,
      basic_profile: {
        first_name: person.firstName,
        last_name: person.lastName,
        loyalty_data: member
          ? { loyalty_code: 'KP', loyalty_number: member.number }
          : { loyalty_code: kind === 'OTHER' ? undefined : 'NL' },
      },
    },
    address_profile: kind === 'OTHER' ? undefined : addressRecord(person.address),
    contact_profile: member ? undefined : { email: person.email, phones: person.phones.map(phoneRecord) },
    license_profile: licenseRecord(person.license, today),
  };
}
