/*
 * Finds a rental from what its driver knows and notes the result in the session, or sends a link
 * for it. A search by number compares the rental or reservation number together with the name,
 * while the phone and email calls compare contact details and the name. The three link calls run
 * in the same order: find the rental, send the link, remember the search. A refusal at one step
 * therefore keeps the later ones from happening. Session data goes through `openRental`, which
 * other calls share.
 */
import { oneOf, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { RentalAgreement } from '../data/rentals';
import type { OpenRental, WorldState } from '../data/state';
import { mask, maskEmail } from '../session/masks';
import type { Name } from './look-up';
import { isNamed, same } from './look-up';
import { verificationFor } from './verification';

/**
 * Finding a rental without being its member. What is found by number can only be looked at: to change it, the
 * renter has to open a link that is sent to them.
 */
export const rentalLookUpCalls: CallTable = {
  'POST rentalTicket/searchTrips': {
    session: 'member',
    answer: context => {
      const given = read(context.body, {
        ...names,
        trip_identifier: text,
        verification: verificationFor('SearchTrips'),
      });
      const { number } = findRental(given.trip_identifier, nameIn(given), context);
      // A new search replaces the earlier result and takes back `verified`, so proof given for one
      // rental does not carry over to the next one found.
      Object.assign(openRental(context), { found: [number], verified: false });
      return {};
    },
  },

  'POST rentalTicket/sendDeepLink/phone': {
    session: 'member',
    answer: context => {
      const { phone, ...given } = read(context.body, {
        ...linkMembers,
        phone: record({ country_code: text, phone_number: text }),
      });
      const { phone_number: typed } = phone;
      const { number } = findGuestRental(
        nameIn(given),
        ({ driver }) => digits(driver.phone.number) === digits(typed),
        context,
      );
      // The link goes to the number as it was typed. It has already matched the driver's phone,
      // apart from punctuation and leading zeros.
      sendLink(typed, 'unauth-lookup', number, context);
      return rememberSearch(nameIn(given), { phone: typed }, context);
    },
  },

  'POST rentalTicket/sendDeepLink/email': {
    session: 'member',
    answer: context => {
      const { email_address: email, ...given } = read(context.body, { ...linkMembers, email_address: text });
      const { number } = findGuestRental(nameIn(given), ({ driver }) => same(driver.email, email), context);
      sendLink(email, 'unauth-lookup', number, context);
      return rememberSearch(nameIn(given), { email }, context);
    },
  },

  'POST rentalTicket/sendDeepLink/confNumber': {
    session: 'member',
    answer: context => {
      const given = read(context.body, {
        ...linkMembers,
        trip_identifier: text,
        deeplink_delivery_option: oneOf('PHONE', 'EMAIL'),
      });
      const { number, rental } = findRental(given.trip_identifier, nameIn(given), context);
      const { email, phone } = rental.driver;
      const byPhone = given.deeplink_delivery_option === 'PHONE';
      // The caller typed no address here, so the link goes to the one stored with the driver.
      sendLink(byPhone ? phone.number : email, 'modify-rental', number, context);
      // Who only knows the number learns no address from it.
      const sentTo = byPhone ? { phone: mask(phone.number) } : { email: maskEmail(email) };
      return rememberSearch(nameIn(given), sentTo, context);
    },
  },
};

/** The rental side of the session, which begins with the first call that needs it. */
export function openRental({ state }: Pick<CallContext, 'state'>): OpenRental {
  // Creates the object once and then returns the one held in the session, so callers change the
  // session by assigning to it.
  state.session.rental ??= { verified: false, found: [] };
  return state.session.rental;
}

const names = { first_name: text, last_name: text };
/**
 * Ties the link calls to the process `SendDeepLink`, whereas the search asks for `SearchTrips`.
 */
const linkMembers = { ...names, verification: verificationFor('SendDeepLink') };

function nameIn(given: { first_name: string; last_name: string }): Name {
  return { first: given.first_name, last: given.last_name };
}

interface NumberedRental {
  number: string;
  rental: RentalAgreement;
}

/** By its own number or that of its reservation. */
function findRental(identifier: string, name: Name, { state }: CallContext): NumberedRental {
  // Either number will do, but the driver's name must fit as well. A rental may have no
  // confirmation number, so undefined is ruled out before comparing.
  return firstOf(
    state,
    (rental, number) =>
      [number, rental.confirmationNumber].some(known => known !== undefined && same(known, identifier)) &&
      isNamed(rental.driver, name),
  );
}

/**
 * Rentals that belong to a member are skipped even if name and contact fit. The caller gets the
 * same refusal as for no match at all.
 */
function findGuestRental(
  name: Name,
  fits: (rental: RentalAgreement) => boolean,
  { state }: CallContext,
): NumberedRental {
  return firstOf(state, rental => !rental.memberNumber && isNamed(rental.driver, name) && fits(rental));
}

function firstOf(
  { rentals }: WorldState,
  fits: (rental: RentalAgreement, number: string) => boolean,
): NumberedRental {
  // The first fitting rental wins if there are several. Rentals are keyed by number, which is why
  // the number is taken from the entry and returned beside the rental.
  const found = Object.entries(rentals).find(([number, rental]) => fits(rental, number));
  // An unknown number and a wrong name get the same answer, so it does not tell which of them
  // failed.
  if (!found) throw refusal('TOVO_SEARCH_TRIPS_NO_RESULTS_FOUND', 'We found no rental with these details.');
  const [number, rental] = found;
  return { number, rental };
}

/** The country code comes by itself, so "07700 900123" and "7700900123" are one number. */
function digits(phone: string): string {
  // Other characters have to go before the zeros. "(0)7700 900123" first becomes "07700900123" and
  // then "7700900123"; the other way round, the bracket would shield the zero.
  return phone.replace(/\D/g, '').replace(/^0+/, '');
}

const MAX_LINKS = 3;

function sendLink(to: string, path: string, number: string, context: CallContext): void {
  const { state } = context;
  // The count lies on the state and not on a rental, so links by phone, email and number use up
  // the same three. A refused request is not counted.
  if (state.linksSent >= MAX_LINKS) {
    throw refusal('PRAX_DEEPLINK_REQUEST_LIMIT', 'You have asked for too many links. Please call us.');
  }
  state.linksSent += 1;
  // The rental number is encoded so that a character such as `&` in it cannot break up the query.
  context.sendLink(to, `/en/universal-deeplink.html?path=${path}&token=T-${encodeURIComponent(number)}`);
}

/** Keeps what was searched for, so that the app can ask for the same link again. */
function rememberSearch(
  { first, last }: Name,
  sentTo: Pick<NonNullable<OpenRental['searchedFor']>, 'email' | 'phone'>,
  context: CallContext,
) {
  // Replaces the whole search, so an email from an earlier one does not linger beside a new phone.
  openRental(context).searchedFor = { firstName: first, lastName: last, ...sentTo };
  return {};
}
