/** @jest-environment node */
import 'react-native-gesture-handler/jestSetup';

import { fireEvent, waitFor } from '@testing-library/react-native';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { readdirSync } from 'node:fs';

import { httpClient } from '@/client-library/request/http-client';
import { setStorageString } from '@/foundation/storage';
import { i18n } from '@/localization';
import { loadBuiltInDictionary } from '@/localization/dictionaries';
import { navigateTo } from '@/navigation';
import { TestRoot } from '@/navigation/testing-root';
import { recordCheckInCard } from '@/services/booking/check-in-card';
import { startCheckInChange } from '@/services/booking/check-in-commit';
import { checkInPaymentInitiate, commitProtectionAddon, initiateCheckin } from '@/services/calls/check-in';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { open } from './testing';

// The walk needs the real router and routes, since it reads the path after each press.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');
jest.mock('@/design-system/components/loader', () => ({ Loader: () => null, loadingAnimations: {} }));

let sandbox: AppSandbox;
// The texts must be installed before rendering, because the buttons are found by their English
// names.
beforeAll(async () => {
  sandbox = await startAppSandbox();
  i18n.install('en_GB', (await loadBuiltInDictionary('en_GB')).display_detail_map);
});
afterAll(() => sandbox.close());

/** All pages of a stack, as the app has them. */
const pagesOf = (stack: string): Record<string, { default: () => null }> =>
  Object.fromEntries(
    readdirSync(`src/app/${stack}`).map(file => {
      // A file 'headStart.tsx' in '(checkIn)' becomes the page '(checkIn)/headStart', the form in
      // which renderRouter takes its routes.
      const page = `${stack}/${file.replace('.tsx', '')}`;
      return [page, jest.requireActual(`../../app/${page}`)];
    }),
  );

/** Gives the server all that the steps ask for, so that one press leads on from each. */
async function prepare(number: string, begin: () => Promise<unknown>): Promise<void> {
  // The order matters: the ticket is opened before the check-in or change begins, and the card is
  // sent to the address that the payment session gave before it is recorded under that session's
  // id. The extras are answered with a quantity of 0, which leaves the protections step nothing to
  // ask.
  sandbox.reset();
  await open(number);
  await begin();
  await commitProtectionAddon({ extras: ['CDW', 'PAI'].map(code => ({ code, quantity: 0 })) });
  const { submission_context_data: page } = await checkInPaymentInitiate('Ann', 'Lee');
  await httpClient.post(page.card_submission_url, { button: 'accept', number: '5555555555554444' });
  await recordCheckInCard(page.session_id);
}

/**
 * The names of the buttons that lead on, matched whole. getByRole throws when none or several
 * match, so a page must show exactly one of them.
 */
const wayOn =
  /^(Continue|Yes, This Is Correct|Confirm and continue|Complete check-in|Confirm & Complete Check-In)$/;

// Each expected entry is the path followed by the label of the progress bar. The first two rows
// use the same ticket and differ in the stored setting: it adds checkInPaymentMethod, and the
// total reads 7 from the first step on. In the third row the routes are the twins from steps.ts.
test.each([
  {
    name: 'a check-in',
    number: '70001',
    begin: initiateCheckin,
    steps: [
      '/headStart 1 of 6',
      '/confirmReservationDetails 2 of 6',
      '/protections 3 of 6',
      '/checkInConfirmExtras 4 of 6',
      '/checkInPaymentDetails 5 of 6',
      '/checkInTermsAndConditions 6 of 6',
      '/checkInCompleted',
    ],
  },
  {
    name: 'a check-in that asks for the card at its end',
    number: '70001',
    paymentStep: 'debugForceOn',
    begin: initiateCheckin,
    steps: [
      '/headStart 1 of 7',
      '/confirmReservationDetails 2 of 7',
      '/protections 3 of 7',
      '/checkInConfirmExtras 4 of 7',
      '/checkInPaymentDetails 5 of 7',
      '/checkInTermsAndConditions 6 of 7',
      '/checkInPaymentMethod 7 of 7',
      '/checkInCompleted',
    ],
  },
  {
    name: 'the change of a check-in that is done',
    first: 'postCheckInHeadStart' as const,
    number: '70010',
    begin: () => startCheckInChange({ confirmationNumber: '70010', firstName: 'Ann', lastName: 'Lee' }),
    steps: [
      '/postCheckInHeadStart 1 of 6',
      '/postCheckInConfirmReservation 2 of 6',
      '/postCheckInProtections 3 of 6',
      '/postCheckInConfirmExtras 4 of 6',
      '/postCheckInPaymentDetails 5 of 6',
      '/postCheckInTermsAndConditions 6 of 6',
      '/postCheckInModifyCompleted',
    ],
  },
])(
  '$name leads from step to step',
  async ({ number, paymentStep = '', first = 'headStart' as const, begin, steps }) => {
    // Written for each row, before anything renders, so that the setting of one row does not carry
    // over to the next.
    setStorageString('debugCheckInPaymentLanguageOptimization', paymentStep);
    await prepare(number, begin);
    const pages = { ...pagesOf('(checkIn)'), ...pagesOf('(postCheckInModify)') };
    const app = renderRouter({ _layout: TestRoot, index: () => null, ...pages });
    // renderRouter switches to fake timers. Real ones are needed again for waitFor to poll while
    // the sandbox answers.
    jest.useRealTimers();
    act(() => navigateTo({ pathname: first }));

    // Collects the pages as they are reached. The walk ends at a path that ends in "Completed"; a
    // step that does not lead on makes waitFor fail instead of looping for ever.
    const walked: string[] = [];
    for (;;) {
      const path = app.getPathname();
      const bar: unknown = screen.queryByRole('progressbar')?.props.accessibilityLabel;
      // '/headStart' and '1 of 6' become '/headStart 1 of 6'. A page without a progress bar, such
      // as '/checkInCompleted', gives its path alone.
      walked.push([path, bar].filter(Boolean).join(' '));
      if (path.endsWith('Completed')) break;
      fireEvent.press(screen.getByRole('button', { name: wayOn }));
      // A press may first wait for the server. Without this the loop would read the same page
      // again and press twice.
      await waitFor(() => expect(app.getPathname()).not.toBe(path));
    }
    // Compared as a whole, so a step that is skipped, repeated or out of order fails, and so does
    // a wrong number on the bar.
    expect(walked).toEqual(steps);
  },
);
