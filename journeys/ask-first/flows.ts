import type { WorldState } from '../../sandbox/data/state';
import { extras, findVehicle } from '../../sandbox/data/vehicles';
import { keepSearch, pressSearch } from '../harness/booking';
import { typeDate } from '../harness/check-in';
import { keepTrips } from '../harness/earlier-use';
import type { Traveller } from '../harness/journey';
import * as on from './buttons';
import { isInSight, pathOf, type Pages } from './person';

/** Something that must not happen twice, from its first page to the one that says it is done. */
export interface Flow {
  /** Who does what. */
  name: string;
  /** Who is signed in, and stays so. */
  member?: string;
  /** What the phone keeps since an earlier use. */
  keep?: (traveller: Traveller) => Promise<unknown>;
  /** Where it begins. */
  opens: string;
  /** The call that changes something, and the question whether it has. Both answers are lost. */
  change: string;
  question: string;
  /** What people do on each page. Who tries `again` has other wishes. */
  pages: (again: boolean) => Pages;
  /** Whether the page in sight says that it is done. */
  isDone: (traveller: Traveller) => Promise<boolean>;
  /** What is told where nobody can find out any more: to a guest who did this. */
  lost?: readonly [text: string, ...after: string[]];
  /** What the back end holds of it in the end: each thing as the texts by which the page names it. */
  held: (state: WorldState) => string[][];
  /** How many things that shall be; one when absent. */
  count?: number;
  /** All that can be pressed where the answers are lost. */
  buttons: readonly on.Button[];
}

const press =
  (name: string | RegExp) =>
  (traveller: Traveller): Promise<void> =>
    traveller.press(name);

const pressMain = ({ page }: Traveller) =>
  page.getByTestId('reservationButton').filter({ visible: true }).click();

const isOn =
  (path: string) =>
  async (traveller: Traveller): Promise<boolean> =>
    pathOf(traveller) === path;

/** Who pays now has to accept the terms once. */
async function book(traveller: Traveller): Promise<void> {
  await pressMain(traveller);
  const terms = traveller.page.getByTestId('prepayAcceptanceTermsModalCheckbox');
  const isAsked = terms.waitFor({ timeout: 300 }).then(
    () => true,
    () => false,
  );
  if (!(await isAsked)) return;
  await terms.click();
  await traveller.press('Continue');
}

const nameDriver =
  (firstName: string) =>
  async (traveller: Traveller): Promise<void> => {
    const { type, press: pressIt } = traveller;
    // The name of a member, or of who has booked already, stays.
    if (await isInSight('First name*', traveller)) {
      await type('First name*', firstName);
      await type('Last name*', 'Guest');
    }
    await type('Phone number*', '07700900123');
    await type('Email address*', `${firstName.toLowerCase()}@example.com`);
    await pressIt(/^(Continue|Save$)/);
  };

/** On the page of the bank. Of a stored card it asks no number. */
const enterCard =
  (lastFour: string) =>
  async ({ page }: Traveller): Promise<void> => {
    const bank = page.frameLocator('iframe');
    const accept = bank.getByText('Accept', { exact: true });
    await accept.waitFor();
    const number = bank.getByLabel('Card number');
    if (await number.isVisible()) await number.fill(`4111 1111 1111 ${lastFour}`);
    await accept.click();
  };

const booking =
  (car: string, payment: string) =>
  (again: boolean): Pages => ({
    // A search that was given up stands there once more.
    '/dashboard': pressSearch,
    '/ldtScreen': press('Continue'),
    '/vehicleClass': press(new RegExp(`Vehicle type is ${car}`)),
    '/selectPaymentOption': press(payment),
    '/vehicleExtras': press(/^Continue to/),
    '/reviewAndReserve': book,
    '/driverDetails': nameDriver(again ? 'Gail' : 'Gwen'),
    '/reservationPaymentMethod': pressMain,
    '/reservationPaymentMethodWebview': enterCard(again ? '9999' : '4242'),
  });

/** The new bookings and the one with this number: number, driver, car, extras and card. */
const trips =
  (own?: string) =>
  ({ reservations }: WorldState): string[][] =>
    Object.entries(reservations)
      .filter(([number]) => number === own || number > '80000')
      .map(
        ([
          number,
          {
            driver,
            booking: { vehicleClass, extras: chosen },
            paidWith,
          },
        ]) => [
          number,
          `${driver.firstName} ${driver.lastName}`,
          findVehicle(vehicleClass)?.name ?? '',
          ...extras.flatMap(({ code, name }) => (chosen[code] ? [name] : [])),
          ...(paidWith ? [`••••${paidWith.lastFour}`] : []),
        ],
      );

const books = {
  keep: keepSearch,
  opens: '/dashboard',
  change: 'reservations/commit',
  question: 'session/current',
  isDone: isOn('/reservationConfirmation'),
  lost: ['Did your reservation go through?', 'closes the app'],
  held: trips(),
} as const;
const later = { ...books, pages: booking('Economy', 'Pay Later') };
const now = { ...books, pages: booking('Intermediate', 'Pay Now') };
const alice = { member: 'alice' } as const;

/** Opens the next trip from the dashboard. */
const openTrip = ({ page }: Traveller) => page.getByText('View Rental Details').first().click();

/** Adds a child seat to a booking. */
const changing = (begin: Pages[string]) => (): Pages => ({
  '/dashboard': openTrip,
  '/reservationConfirmation': begin,
  '/reviewAndReserve': async traveller =>
    (await isInSight('Child seat', traveller)) ? book(traveller) : traveller.press('No Extras Added'),
  '/vehicleExtras': async traveller => {
    const { press: pressIt, page } = traveller;
    if (await isInSight('Continue to Equipment', traveller)) await pressIt('Continue to Equipment');
    // Who is interrupted comes here again. A second press would take the seat away.
    if (!(await page.getByRole('checkbox', { name: /^Child seat, / }).isChecked())) {
      const isAsked = await page.getByRole('button', { name: 'Continue', exact: true }).isVisible();
      if (!isAsked) await pressIt(/^Child seat, /);
      await pressIt('Continue');
    }
    await pressIt('Continue to review');
  },
  '/driverDetails': nameDriver('Gail'),
  '/reservationPaymentMethodWebview': enterCard('4242'),
});

/** A booking of Ann Lee, which the phone of a guest keeps. */
const changes = (number: string) => ({
  ...books,
  keep: (traveller: Traveller) => keepTrips(traveller, { booking: number }),
  isDone: async (traveller: Traveller) =>
    pathOf(traveller) === '/reservationConfirmation' && isInSight('Child seat', traveller),
  lost: ['Was your reservation changed?', 'closes the app'] as const,
  held: trips(number),
});

const cancels = (number: string) => ({
  ...changes(number),
  change: 'reservations/cancel',
  question: 'reservations/retrieve',
  pages: (): Pages => ({
    '/dashboard': openTrip,
    '/reservationConfirmation': async traveller => {
      await traveller.press('Cancel Reservation');
      await traveller.press('Yes, cancel reservation');
    },
  }),
  isDone: async (traveller: Traveller) =>
    pathOf(traveller) === '/dashboard' && !(await isInSight(number, traveller)),
  count: 0,
  buttons: on.confirmation,
});

const newCards = ({ members }: WorldState): string[][] =>
  Object.values(members).flatMap(({ paymentMethods }) =>
    paymentMethods.flatMap(method =>
      method.kind === 'card' && method.id.includes('new') ? [[`••••${method.lastFour}`]] : [],
    ),
  );

/** Cards that were entered, and are neither on file nor have paid. */
function enteredInVain(state: WorldState): string[][] {
  const entered = Object.values(state.cardSessions).filter(({ accepted }) => accepted);
  return entered.slice(newCards(state).length + trips()(state).length).map(() => ['entered in vain']);
}

const addsCard = (second: string) => ({
  member: 'fay',
  opens: '/profileScreen',
  change: 'profile/addPayment',
  question: 'profile',
  pages: (again: boolean): Pages => ({
    '/dashboard': async traveller => {
      const { press: pressIt } = traveller;
      if (await isInSight('SIGN IN', traveller)) return pressIt('SIGN IN');
      await pressIt('{Drawer menu button}');
      await pressIt('My Profile');
    },
    '/signIn': async ({ type, press: pressIt }) => {
      await type('Email / Member Number', 'fay@example.com');
      await type('Password', 'Secret123');
      await pressIt('Sign in');
    },
    '/profileScreen': press('Add credit card'),
    '/addPaymentMethods': enterCard(again ? second : '4242'),
  }),
  isDone: async (traveller: Traveller) =>
    pathOf(traveller) === '/profileScreen' && isInSight(`••••${second}`, traveller),
  held: (state: WorldState) => [...newCards(state), ...enteredInVain(state)],
});

const payingByNewCard = (again: boolean): Pages => ({
  ...now.pages(again),
  '/reservationPaymentMethod': async traveller => {
    const wished = again ? '9999' : '4242';
    const added = traveller.page.getByRole('button', { name: new RegExp(`••••${wished}$`) });
    if (!(await added.isVisible())) return traveller.press('Add Payment Method to Profile');
    await added.click();
    return pressMain(traveller);
  },
  '/reservationPaymentMethodWebview': enterCard(again ? '9999' : '4242'),
});

const contact = { 'Phone number*': '07700900123', 'Email address*': 'pat@example.com' };

const joins = {
  opens: '/enrollmentStep1',
  change: 'profile/clone/KP',
  question: 'session/current',
  pages: (again: boolean): Pages => ({
    '/dashboard': press('Join now'),
    '/enrollmentStep1': async traveller => {
      const { type, press: pressIt } = traveller;
      await type('First name*', 'Robin');
      await type('Last name*', 'Park');
      await type('Driving licence number*', 'PAT1NL');
      await typeDate(traveller, 'Issue date', '01.02.2020');
      await typeDate(traveller, 'Expiry date', '01.02.2030');
      await typeDate(traveller, 'Date of birth', '03.04.1990');
      await pressIt('Next');
    },
    '/enrollmentStep2': press('Keep'),
    '/enrollmentStep3': async traveller => {
      const { type, press: pressIt, page } = traveller;
      // What the company knows of somebody can only be cleared.
      for (const [field, text] of Object.entries(contact)) {
        if (!(await isInSight(text, traveller))) await type(field, text);
      }
      const password = again ? 'Secret456' : 'Secret123';
      await type(/^Create password/i, password);
      await type(/^Confirm password/i, password);
      await page.getByRole('checkbox', { name: /^I have read/ }).setChecked(true);
      await pressIt('Join');
    },
  }),
  isDone: isOn('/enrollmentWelcome'),
  lost: ['Email address already in use', 'closes the app', 'reloads'] as const,
  held: ({ members }: WorldState) =>
    Object.keys(members).flatMap(number => (Number(number.slice(1)) > 100 ? [[number]] : [])),
};

export const flows: Flow[] = [
  { ...later, name: 'a guest books', buttons: [...on.review, 'Upgrade Now'] },
  { ...later, ...alice, name: 'a member books', buttons: [...on.review, 'Upgrade Now', 'Redeem Points'] },
  { ...now, name: 'a guest pays', buttons: [...on.review, ...on.payingNow] },
  { ...now, ...alice, name: 'a member pays', buttons: [...on.review, ...on.payingNow] },
  {
    ...changes('70001'),
    name: 'a guest changes a booking',
    pages: changing(press('Modify Reservation')),
    buttons: on.reviewOfChange,
  },
  {
    ...changes('70021'),
    name: 'a guest changes a paid booking',
    pages: changing(async ({ press: pressIt }) => {
      await pressIt('Modify Reservation');
      await pressIt('YES, CONTINUE');
    }),
    buttons: [...on.reviewOfChange, ...on.payingNow],
  },
  { ...cancels('70001'), name: 'a guest cancels', buttons: [...on.confirmation, ...on.keepingTrips] },
  { ...cancels('70031'), ...alice, keep: undefined, name: 'a member cancels' },
  { ...addsCard('4242'), name: 'a member adds a card', buttons: [] },
  { ...addsCard('9999'), name: 'a member with two new cards adds the first', count: 2, buttons: on.profile },
  {
    ...now,
    member: 'fay',
    name: 'a member adds a card to pay',
    change: 'profile/addPayment',
    question: 'profile',
    pages: payingByNewCard,
    held: state => [...trips()(state), ...enteredInVain(state)],
    buttons: on.cards,
  },
  { ...joins, name: 'somebody joins', buttons: on.joining },
];
