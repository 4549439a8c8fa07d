import type { StepRoute } from '../../src/screens/check-in/steps';
import { knowsTheApp } from './earlier-use';
import type { Traveller } from './journey';

const linkTo = (number: string) => `/en/universal-deeplink.html?path=checkin&token=T-${number}`;

/** Opens the app with the link to a check-in. */
export async function openCheckInLink(traveller: Traveller, number: string): Promise<void> {
  await knowsTheApp(traveller);
  await traveller.open(linkTo(number));
}

/** Presses that link while the app is open. */
export const pressCheckInLink = ({ world }: Traveller, number: string) =>
  world.happens('app', 'link', { url: `https://gb.kovara.example${linkTo(number)}` });

/** Begins the check-in of a reservation, and goes to one of its steps by a link. */
export async function openCheckInStep(traveller: Traveller, number: string, step: string): Promise<void> {
  const { page, world } = traveller;
  await openCheckInLink(traveller, number);
  await page.waitForURL(/checkIn(Start|Completed)/);
  await world.happens('app', 'link', { url: `kovara://${step}` });
}

/** Types a date into its three fields. Of several dates with this label, the last one. */
export async function typeDate({ page }: Traveller, label: string, date: string): Promise<void> {
  const parts = date.split('.');
  for (const [index, name] of ['DD', 'MM', 'YYYY'].entries()) {
    const field = page.getByLabel(`${label} (DD/MM/YYYY)* ${name}`).last();
    await field.fill(parts[index] ?? '');
  }
}

type Answer = (traveller: Traveller) => Promise<unknown>;

/** What renters do on a step that is not answered in the usual way, by the step's path. */
export type Answers = Record<string, Answer>;

const goOn: Answer = ({ press }) => press('Continue');

export async function addCard({ page }: Traveller): Promise<void> {
  await page.getByRole('button', { name: 'Add payment method' }).click();
  await page.frameLocator('iframe').getByText('Accept', { exact: true }).click();
}

const payByNewCard: Answer = async traveller => {
  await addCard(traveller);
  await traveller.press('Confirm and continue');
};

const usualAnswers: Answers & Record<`/${StepRoute}`, Answer> = {
  '/checkInStart': ({ press }) => press('Check in now'),
  '/headStart': goOn,
  '/confirmReservationDetails': goOn,
  '/protections': async ({ press }) => {
    await press('Decline, Damage waiver');
    await press('Decline, Personal accident');
    await press('Continue');
  },
  '/checkInConfirmExtras': goOn,
  '/checkInPaymentDetails': payByNewCard,
  '/checkInTermsAndConditions': ({ press }) => press(/^(Complete check-in|Continue)$/),
  '/checkInPaymentMethod': ({ press }) => press('Confirm & Complete Check-In'),

  // The same steps once more, to add something to what was checked in.
  '/postCheckInHeadStart': ({ press }) => press('Yes, This Is Correct'),
  '/postCheckInConfirmReservation': goOn,
  '/postCheckInProtections': goOn,
  '/postCheckInConfirmExtras': async ({ press, world }) => {
    await press('Add, Navigation');
    // The button is busy as soon as this sets out, and would miss a press at that very moment.
    await world.sent('ticket/extras/equipment');
    await press('Continue');
  },
  '/postCheckInPaymentDetails': payByNewCard,
  '/postCheckInTermsAndConditions': ({ press }) => press('Complete check-in'),
};

/** Answers one step after the other, from the one in sight until the check-in is done. */
export async function checkIn(
  traveller: Traveller,
  /** What the step with the charges says. */
  charges: string,
  answers: Answers = {},
): Promise<void> {
  const { page, see } = traveller;
  for (;;) {
    const step = new URL(page.url()).pathname;
    if (step.endsWith('Completed')) return;
    const answer = answers[step] ?? usualAnswers[step];
    if (!answer) throw new Error(`Nobody knows what to do on ${step}.`);
    if (step.endsWith('PaymentDetails')) await see(charges);
    await answer(traveller);
    await page.waitForURL(({ pathname }) => pathname !== step);
  }
}
