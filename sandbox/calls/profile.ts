/*
 * Answers the calls with which a signed-in member changes its email, phones, address, licence,
 * password and payment methods. The handlers that change something take the member object out of
 * the world state through `signedIn` and write to it directly, so the next call sees the change.
 * Input is first matched against a shape with `read`, and refusals leave a handler as thrown
 * errors. Values that the app was shown masked may come back masked, so `keepMasked` turns them
 * into the stored ones before they are checked or saved.
 */
import type { Phone, ServiceMessage } from '../../src/client-library/records';
import { flag, list, oneOf, optional, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { Refusal, refusal } from '../core/call';
import type { License, Member, StoredPaymentMethod } from '../data/people';
import type { WorldState } from '../data/state';
import { dayOf } from '../data/time';
import { isMasked, mask, maskEmail } from '../session/masks';
import { paymentMethods } from '../session/profile';
import { acceptedCard, cardData } from './cards';
import { same } from './look-up';
import { passwordFault } from './password';
import { findFaults } from './personal-data';
import { addressReader, licenseReader, phoneReader } from './personal-readers';

const MAX_CARDS = 4;

const updateMode = oneOf('UPDATE');

/** A member's own record, password, cards and wallet. */
export const profileCalls: CallTable = {
  'GET profile': { session: 'member', memberOnly: true, answer: () => ({}) },

  'POST profile/modify': {
    session: 'whole',
    memberOnly: true,
    // Contact details, address and licence are resolved and checked before the first assignment
    // below. A refusal among them therefore leaves the member as it was.
    answer: context => {
      const { contact, preference, address, drivers_license, payment } = read(context.body, {
        additional_info: record({ update_profile_mode: updateMode }),
        contact: optional(record({ email: optional(text), phones: optional(list(phoneReader)) })),
        preference: optional(record({ email_preference: record({ special_offers: flag }) })),
        address: optional(addressReader),
        drivers_license: optional(licenseReader),
        payment: optional(
          record({
            payment_method: record({
              payment_reference_id: text,
              alias: optional(text),
              preferred: optional(flag),
              payment_session_id: optional(text),
            }),
          }),
        ),
      });
      const member = signedIn(context.state);
      const email = contact?.email && ownEmail(contact.email, member);
      const phones = contact?.phones?.map(phone => ownPhone(phone, member));
      const license = drivers_license && ownLicense(drivers_license, member);
      // The member is excepted from the in-use check, so sending back one's own address is no
      // clash. Parts that were not sent go in as undefined.
      refuseFaults(
        findFaults(
          {
            email,
            emailInUse: email !== undefined && isEmailInUse(email, context.state, member),
            postalCode: address?.postal,
            phoneNumbers: phones?.map(phone => phone.phone_number),
            street: address?.street_addresses[0],
            licenseExpirationDate: license?.expirationDate,
          },
          'profile',
          dayOf(context.now),
        ),
      );

      // An address equal to the stored one changes nothing, so `emailUpdateRequired` keeps its
      // value until a different one arrives.
      if (email && email !== member.email) Object.assign(member, { email, emailUpdateRequired: false });
      // The sent list replaces the stored one as a whole: a phone that is left out of it is gone.
      if (phones) member.phones = phones;
      if (preference) member.specialOffers = preference.email_preference.special_offers;
      if (address) member.address = address;
      if (license) member.license = license;
      if (payment) changePaymentMethod(payment.payment_method, member, context);
      return {};
    },
  },

  'POST profile/addPayment': {
    session: 'member',
    memberOnly: true,
    answer: ({ body, state, now }) => {
      const { payment_method: given } = read(body, {
        update_profile_mode: updateMode,
        payment_method: record({ payment_session_id: text, preferred: optional(flag) }),
      });
      const member = signedIn(state);
      const card = acceptedCard(given.payment_session_id, state);
      // Only entries of kind `card` count, so other payment methods take up no room. With three
      // cards on file the new one becomes the fourth; with four it is refused before the counter
      // moves.
      if (member.paymentMethods.filter(({ kind }) => kind === 'card').length >= MAX_CARDS) {
        throw refusal('SANDBOX_REFUSED', `A profile holds at most ${MAX_CARDS} cards.`);
      }
      // The counter belongs to the whole state, and removing a card does not lower it. If it
      // stands at 4, the next card ends in `-new-5`, even when the card before has been removed,
      // so an old id is not handed out again.
      state.lastNumbers.paymentMethod += 1;
      const id = `${member.number}-new-${state.lastNumbers.paymentMethod}`;
      const today = dayOf(now);
      member.paymentMethods.push({
        kind: 'card',
        id,
        instrumentId: `instrument-${id}`,
        ...cardData(card, today),
      });
      // Leaving `preferred` out, or sending false, keeps whichever method was preferred before.
      if (given.preferred) member.preferredPaymentId = id;
      return { payment_profile: { payment_methods: paymentMethods(member, today) } };
    },
  },

  'POST profile/removePayment/{payment_reference_id}': {
    session: 'member',
    memberOnly: true,
    answer: ({ params, state, now }) => {
      const member = signedIn(state);
      const removed = findPaymentMethod(params.payment_reference_id, member);
      // Compares by identity, which works because `findPaymentMethod` returns the very object held
      // in this list.
      member.paymentMethods = member.paymentMethods.filter(method => method !== removed);
      // Without this the member would go on pointing at a method that is gone. No other method
      // takes its place.
      if (member.preferredPaymentId === removed.id) member.preferredPaymentId = undefined;
      return { payment_profile: { payment_methods: paymentMethods(member, dayOf(now)) } };
    },
  },

  'POST profile/password': {
    session: 'member',
    memberOnly: true,
    answer: ({ body, state }) => {
      const { new_password } = read(body, { new_password: text });
      const member = signedIn(state);
      const fault = passwordFault(new_password, member);
      // `passwordFault` hands the fault back instead of throwing it, so it has to be thrown here,
      // ahead of the assignment.
      if (fault) throw fault;
      member.password = new_password;
      return {};
    },
  },

  'GET mobileWallet/getWallet': {
    memberOnly: true,
    answer: ({ state, origin }) => ({ saveToWalletUrl: `${origin}/web/wallet/${signedIn(state).number}` }),
  },
};

/** The member of a call that only members reach. */
export function signedIn({ members, session }: WorldState): Member {
  // The fallback only gives the lookup a key while nobody is signed in. A number without a member,
  // such as one left in the session, is refused with the same 401.
  const member = members[session.memberNumber ?? ''];
  if (!member) throw refusal('401', 'Sign in first.');
  return member;
}

/**
 * Puts the whole list into one refusal, so that the app can show several faults at once. An empty
 * list lets the caller go on.
 */
export function refuseFaults(faults: ServiceMessage[]): void {
  if (faults.length > 0) throw new Refusal(faults);
}

/** Somebody else signs in with this address. */
export function isEmailInUse(email: string, { members }: WorldState, except?: Member): boolean {
  // `except` is recognised by identity, so it must be the object from `members` and not a copy.
  // Without it, every member counts.
  return Object.values(members).some(member => member !== except && same(member.email, email));
}

function ownEmail(given: string, { email }: Member): string {
  return keepMasked(given.toLowerCase(), 'contact.email', [email], maskEmail);
}

function ownPhone(given: Phone, { phones }: Member): Phone {
  // Phones can look alike when masked: the one of the same priority is meant first.
  const inPlace = phones.filter(({ priority }) => priority === given.priority);
  // Phones of the same priority come up twice in this list, which does no harm because the search
  // stops at the first match. If the phones of priority 1 and 2 look alike when masked, a masked
  // phone sent with priority 2 gets the number of the second.
  const stored = [...inPlace, ...phones].map(phone => phone.phone_number);
  return { ...given, phone_number: keepMasked(given.phone_number, 'contact.phones', stored, mask) };
}

/**
 * The birth date cannot be sent, as the parameter type shows, so it is carried over from the
 * licence on file.
 */
function ownLicense(given: Omit<License, 'birthDate'>, { license }: Member): License {
  const number = keepMasked(given.number, 'drivers_license.license_number', [license.number], mask);
  return { ...given, number, birthDate: license.birthDate };
}

/** A masked value that comes back as it was shown means the one on file. */
export function keepMasked(
  given: string,
  name: string,
  stored: string[],
  hide: (value: string) => string,
): string {
  if (!isMasked(given)) return given;
  const kept = stored.find(value => hide(value) === given);
  // A masked value that was edited matches nothing. It is refused, because otherwise the dots
  // would be saved as if they were data.
  if (kept === undefined) throw refusal('SANDBOX_REFUSED', `${name} holds hidden characters`);
  return kept;
}

function changePaymentMethod(
  given: { payment_reference_id: string; alias?: string; preferred?: boolean; payment_session_id?: string },
  member: Member,
  { state, now }: CallContext,
): void {
  const method = findPaymentMethod(given.payment_reference_id, member);
  // This is assigned even when no alias was sent, which clears the stored one.
  method.alias = given.alias;
  if (given.preferred) member.preferredPaymentId = method.id;
  // False takes the preference away only from the method that has it; undefined leaves it alone. A
  // plain falsy test would mix up the two.
  if (given.preferred === false && member.preferredPaymentId === method.id) {
    member.preferredPaymentId = undefined;
  }
  // Without a payment session only the alias and the preference change, and that works for any
  // kind of method.
  if (!given.payment_session_id) return;

  const card = acceptedCard(given.payment_session_id, state);
  if (method.kind !== 'card') throw refusal('SANDBOX_REFUSED', 'payment.payment_method is not a card');
  Object.assign(method, cardData(card, dayOf(now)));
}

/**
 * Returns the stored object itself, so callers can change it in place or compare by identity. An
 * undefined id matches no method and ends in the refusal.
 */
function findPaymentMethod(id: string | undefined, { paymentMethods }: Member): StoredPaymentMethod {
  const method = paymentMethods.find(method => method.id === id);
  if (!method)
    throw refusal('SANDBOX_REFUSED', 'payment_reference_id is not a payment method of this member');
  return method;
}
