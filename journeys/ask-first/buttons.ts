/*
 * Lists what can be pressed on the pages where answers get lost, and presses it by the beginning
 * of its name. The flows put their `buttons` together from these lists. `pressButton` finds a
 * place among the names from `namesInSight` and clicks the control at that place, so both must
 * select the same elements in the same order.
 */
import type { Traveller } from '../harness/journey';
import { waitUntil } from './person';

/** How the name of a button begins, and what people answer to the questions that it asks. */
export type Button = string | readonly [name: string, ...answers: string[]];

/** What only tells more, wherever it stands. */
export const tells: ReadonlySet<string> = new Set([
  'Rental, ',
  'Extras, ',
  'Taxes & Fees, ',
  'Adjustments, ',
  'Privacy Policy',
  'Key Rental Facts',
  'Rental-Specific Policies',
  'Terms & Conditions',
  'Pay Now Terms & Conditions',
  'Payment Options',
  'View Driving Licence Requirements',
  "View Location's Accepted Forms of Payment",
  'Browse Location Policies',
  '{more information}',
]);

/** What sends the change that was not answered. */
export const triesAgain: ReadonlySet<string> = new Set([
  'Book Now',
  'Select Payment Method',
  'Add Payment Method',
  'UPDATE RESERVATION',
  'Cancel Reservation',
  'Add credit card',
  'Join',
]);

/**
 * Names that end in a comma and a space match the longer names that begin so: 'Rental, ' finds
 * 'Rental, 3 days' but not 'Rental-Specific Policies'.
 */
const aboutRental: Button[] = [
  'Rental, ',
  'Extras, ',
  'Taxes & Fees, ',
  'Key Rental Facts',
  'Rental-Specific Policies',
  'Terms & Conditions',
];

/**
 * Here the links to edit ask a question first, which 'Continue' answers; in `reviewOfChange` they
 * ask nothing.
 */
export const review: Button[] = [
  '{Go back}',
  ['Discard', 'Discard'],
  ['Press to edit the pick up location', 'Continue'],
  ['Press to edit pick up date', 'Continue'],
  ['Press to edit return date', 'Continue'],
  ['Press to edit the vehicle clas', 'Continue'],
  ['No Extras Added', 'Continue'],
  'DRIVER DETAILS',
  'FLIGHT DETAILS',
  'Privacy Policy',
  ...aboutRental,
];

export const payingNow: Button[] = [
  'Switch to Pay Later',
  'or pay later',
  'I have read and accept',
  'Adjustments, ',
  'Payment Options',
  'Pay Now Terms & Conditions',
];

export const reviewOfChange: Button[] = [
  '{Go back}',
  ['Discard', 'Discard Updates'],
  'Press to edit the pick up location',
  'Press to edit pick up date',
  'Press to edit return date',
  'Press to edit the vehicle clas',
  'Child seat',
  'DRIVER DETAILS',
  ...aboutRental,
];

export const confirmation: Button[] = [
  '{close}',
  'Check in now',
  ['Modify/Cancel/Manage', 'Modify'],
  'Start Another Reservation',
  'View Driving Licence Requirements',
  "View Location's Accepted Forms of Payment",
  'Browse Location Policies',
  'Northport City',
  '0100 1002',
  'Modify Reservation',
  'Return to Dashboard',
  ...aboutRental,
];

export const keepingTrips: Button[] = ['Save Reservation in the App', '{more information}'];

/**
 * The repeated 'Edit' stands for several buttons of one name, which `nth` tells apart in
 * `pressButton`.
 */
export const profile: Button[] = [
  ['{Drawer menu button}', 'My Profile'],
  ['Sign Out', 'Sign Out'],
  'Edit',
  'Kovara Plus card',
  'Edit',
  'Edit',
  'Change password',
  'Delete account',
];

export const cards: Button[] = [
  '{Go back}',
  'Visa ••••1111',
  'Add Nickname',
  'Edit',
  'New One-Time Payment Method',
  'Continue, ',
];

export const joining: Button[] = [
  'Go Back Button',
  'Clear 07700900123',
  'Clear pat@example.com',
  'Sign up to receive promotional emails.',
  'I have read and agree',
  'Terms & Conditions',
  'Privacy Policy',
];

/**
 * Shared by the search and the click below. A selector used in only one of them would shift the
 * places.
 */
const controls = 'button, a, [role=button], [role=link], [role=menuitem], [role=checkbox]';

/** What can be pressed now, from the top down. What is there but can't be seen has no name. */
export const namesInSight = ({ page }: Traveller): Promise<string[]> =>
  page
    .locator(controls)
    .filter({ visible: true })
    .evaluateAll(all =>
      all.map(one => {
        // An empty name keeps the place of what is transparent, which Playwright still counts as
        // visible. Dropping it would move all later places by one.
        if (!one.checkVisibility({ opacityProperty: true })) return '';
        return one.getAttribute('aria-label') ?? (one as HTMLElement).innerText.replaceAll('\n', ' ');
      }),
    );

/** Presses it, and gives the answers. What it opens lies above the page, and so comes last. */
export async function pressButton(button: Button, nth: number, traveller: Traveller): Promise<void> {
  const [first, ...answers] = typeof button === 'string' ? [button] : button;
  const press = async (name: string, choose: (places: number[]) => number | undefined) => {
    // Kept outside the wait, so that the click uses the place found last; if there is still none,
    // the error names the button.
    let place: number | undefined;
    await waitUntil(async () => {
      const names = await namesInSight(traveller);
      place = choose(names.flatMap((found, index) => (found.startsWith(name) ? [index] : [])));
      return place !== undefined;
    });
    if (place === undefined) throw new Error(`There is no "${name}" to press.`);
    await traveller.page.locator(controls).filter({ visible: true }).nth(place).click();
  };
  // Counts from 0: with 'Edit' at places 4, 7 and 9, an `nth` of 1 presses 7. An answer takes the
  // last match instead, so the second 'Discard' is the one in the dialog.
  await press(first, places => places[nth]);
  for (const answer of answers) await press(answer, places => places.at(-1));
}
