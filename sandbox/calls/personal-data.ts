/*
 * Judges personal data by fixed rules and describes each broken rule in a message whose code can
 * depend on where the data were typed. findFaults makes a list with a fault name or a falsy value
 * for each rule, and message turns the names into what the app gets. Nothing is thrown here: the
 * caller receives an empty array when no rule is broken, and decides what to do otherwise.
 */
import type { ServiceMessage } from '../../src/client-library/records';
import { ageOn } from '../data/time';

/** The rules that personal data must meet wherever they are typed, with the code that each place answers. */

type Place = 'enrolment' | 'profile' | 'check-in';

/** What is given is judged; what is absent is not. */
interface PersonalData {
  email?: string;
  /** Somebody else signs in with this e-mail address. */
  emailInUse?: boolean;
  postalCode?: string;
  phoneNumbers?: string[];
  street?: string;
  birthDate?: string;
  licenseExpirationDate?: string;
}

const ADULT = 18;
const AGE_FOR_ALL_CLASSES = 21;

/** All that is wrong, one message each. */
export function findFaults(data: PersonalData, place: Place, today: string): ServiceMessage[] {
  // Without a birth date the age becomes 18 + 21 = 39, which is past both limits, so neither age
  // rule applies.
  const age = data.birthDate ? ageOn(today, data.birthDate) : ADULT + AGE_FOR_ALL_CLASSES;
  // The messages keep this order. At check-in, an age of 17 gives tooYoung alone, 18 to 20 gives
  // tooYoungForClass, and 21 gives neither; elsewhere 18 is enough. Licence dates are compared as
  // text, so both must have the same sortable form, and a licence that expires today counts as
  // expired.
  const faults: (FaultName | false | undefined)[] = [
    (data.emailInUse || data.email?.startsWith('taken@')) && 'emailInUse',
    data.email !== undefined && (!isEmail(data.email) || data.email.startsWith('refused@')) && 'emailInvalid',
    data.postalCode === '00000' && 'postalCode',
    // With a dialling code or without.
    data.phoneNumbers?.some(number => number.endsWith('000000000')) && 'phoneNumber',
    data.street?.includes('#') && 'street',
    age < ADULT && 'tooYoung',
    place === 'check-in' && age >= ADULT && age < AGE_FOR_ALL_CLASSES && 'tooYoungForClass',
    data.licenseExpirationDate !== undefined && data.licenseExpirationDate <= today && 'licenseExpired',
  ];
  return faults.flatMap(fault => (fault ? [message(fault, place)] : []));
}

export function isEmail(text: string): boolean {
  return /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text);
}

function message(fault: FaultName, place: Place): ServiceMessage {
  const { code, text, more } = messages[fault];
  // The extra fields are spread last, so that an entry can also replace the priority or
  // display_as.
  return {
    code: typeof code === 'string' ? code : code[place],
    message: text,
    priority: 'ERROR',
    display_as: 'alert',
    ...more,
  };
}

type FaultName =
  | 'emailInUse'
  | 'emailInvalid'
  | 'postalCode'
  | 'phoneNumber'
  | 'street'
  | 'tooYoung'
  | 'tooYoungForClass'
  | 'licenseExpired';

interface Fault {
  /**
   * A plain string is used in every place.
   */
  code: string | Record<Place, string>;
  text: string;
  more?: Partial<ServiceMessage>;
}

const messages: Record<FaultName, Fault> = {
  emailInUse: {
    code: { enrolment: 'RNTR64050', profile: 'RNTR72003', 'check-in': 'DVRPR11082' },
    text: 'This e-mail address is in use already.',
  },
  emailInvalid: {
    code: byPlace('RNTR00304', 'DVRPR10056'),
    text: 'This e-mail address is not valid.',
  },
  postalCode: { code: byPlace('RNTR00111', 'DVRPR10033'), text: 'Bad post code' },
  phoneNumber: { code: byPlace('RNTR00203', 'DVRPR10112'), text: 'This phone number is not valid.' },
  street: {
    code: 'ZOMQPV00161',
    text: 'The address holds a character that is not allowed.',
    more: { tech_message: 'FIELD: streetAddresses' },
  },
  tooYoung: { code: 'DVRPR10042', text: 'Drivers are at least 18 years old.' },
  tooYoungForClass: {
    code: 'renterTooYoungForSelectedCarClass',
    text: 'The driver is too young for this vehicle class.',
  },
  licenseExpired: { code: 'ZOMQPV00121', text: 'The licence has expired.' },
};

/**
 * Enrolment and profile share the first code.
 */
function byPlace(other: string, checkIn: string): Record<Place, string> {
  return { enrolment: other, profile: other, 'check-in': checkIn };
}
