/** What the server has one of for each session. A check-in belongs to the booking. */
export type Matter = 'booking' | 'rental' | 'cards' | 'membership';

/** What a call can do to what the server holds, and the matter that it has to itself meanwhile. */
export const matters = {
  reads: undefined,
  // The server remembers what was found, but opens and ends nothing. It holds nobody up: the dashboard does it unasked.
  'looks up': undefined,

  'changes booking': 'booking',
  'changes rental': 'rental',
  'changes cards': 'cards',
  'changes membership': 'membership',

  // Puts another one in the place of the open one, or ends it.
  'opens booking': 'booking',
  'opens check-in': 'booking',
  'opens rental': 'rental',

  'signs in': undefined,
  'signs out': undefined,
  // Makes a member, who is signed in then.
  joins: 'membership',
  // Begins a new one, with nobody and nothing in it.
  'ends session': 'booking',
} satisfies Record<string, Matter | undefined>;

/** Each call says so first: the road to the server keeps the order by it. */
export type Effect = keyof typeof matters;

/** Whether it decides who is signed in. */
export const isAboutPerson = (effect: Effect): boolean =>
  ['signs in', 'signs out', 'joins', 'ends session'].includes(effect);
