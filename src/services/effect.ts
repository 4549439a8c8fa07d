import type { Sign } from '@/client-library/request/types';

/** What the server has one of for each session. A check-in belongs to the booking. The session holds all of them. */
export type Matter = 'booking' | 'rental' | 'cards' | 'membership' | 'session';

/** What a call can do to what the server holds, and the matter that it has to itself meanwhile. */
export const matters = {
  // What everybody may know, or what its page has open.
  reads: undefined,
  // The server also tells who is there.
  'reads session': undefined,
  // The server remembers what was found, but opens and ends nothing. It holds nobody up: the dashboard does it unasked.
  'looks up': undefined,

  // Puts another one in the place of the open one, or ends it.
  'opens booking': 'booking',
  'opens check-in': 'booking',
  'opens rental': 'rental',
  'opens card page': 'cards',
  // Only the server knows what it opens.
  'follows link': 'session',

  // Of what is open. It counts only once it is saved.
  'changes booking': 'booking',
  'changes rental': 'rental',

  // Books, charges, cancels or keeps something: sent twice it may happen twice, and nothing takes it back.
  'saves booking': 'booking',
  'saves rental': 'rental',
  'saves cards': 'cards',
  'saves membership': 'membership',

  'signs in': undefined,
  'signs out': undefined,
  // Makes a member, who is signed in then.
  joins: 'membership',
  // Begins a new one, with nobody and nothing in it.
  'ends session': 'session',
} satisfies Record<string, Matter | undefined>;

/** Each call says so first: the road to the server keeps the order by it. */
export type Effect = keyof typeof matters;

/** Whether changes of the two must not overtake each other. */
export const meet = (one: Matter | undefined, other: Matter | undefined): boolean =>
  one !== undefined && other !== undefined && (one === other || [one, other].includes('session'));

/** Whether nobody may take it for undone, only because it has no answer. */
export const isForGood = (effect: Effect): boolean => effect === 'joins' || effect.startsWith('saves ');

/** What decides who is signed in. */
export const signs: Partial<Record<Effect, Sign>> = {
  'signs in': 'in',
  joins: 'in',
  'signs out': 'out',
  'ends session': 'out',
};
