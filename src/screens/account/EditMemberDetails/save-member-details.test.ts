/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import type { PlannedAnswer } from '@/client-library/testing';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { badLine } from '@/hooks/testing';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { detailsOnFile, startValues, type MemberDetailsFormValues } from './member-form';
import { useSaveMemberDetails } from './useSaveMemberDetails';

/**
 * One sandbox serves every row of the table, so each row resets it before it logs in and plans its
 * own answers.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

/**
 * Both the planned answers and the filter on the log use this path. The contact data and the
 * licence are both posted to it, which is why one row lists them side by side.
 */
const path = 'profile/modify';
/**
 * Takes up the first planned answer without spoiling it, so that the refusal planned after it
 * meets the licence and not the contact data.
 */
const works = { delayMs: 1 };
const scannedLicence: ParsedBarCode = { issuingCountry: 'CA', licenseNumber: 'ALICE9' };

/** What the server is asked to change. */
const changesSent = async () =>
  (await sandbox.log())
    .filter(entry => entry.path === path)
    .map(({ body }) =>
      Object.entries(body as object)
        .filter(([name, value]) => name !== 'additional_info' && value)
        .map(([name]) => name)
        .join(),
    );

// The fourth entry lists the changed groups of each request over both saves. After a lost answer
// the second save sends the group again, although its form equals the one on file, because the
// server may hold either. After a refusal the server still holds the old details, so the second
// request names no change and gives an empty string.
test.each<
  [
    string,
    Partial<PlannedAnswer>[],
    Partial<MemberDetailsFormValues>,
    sent: string[],
    ParsedBarCode | undefined,
  ]
>([
  [
    'had no answer',
    [badLine.lostAfterwards],
    { receivePromotionalEmails: true },
    ['preference', 'preference'],
    undefined,
  ],
  ['never came', [badLine.lost], { city: 'Leeds' }, ['address', 'address'], undefined],
  ['was refused', [badLine.refused], { receivePromotionalEmails: true }, ['preference', ''], undefined],
  [
    'was saved without its licence',
    [works, badLine.refused],
    { receivePromotionalEmails: true },
    ['preference', 'drivers_license', 'preference', 'drivers_license'],
    scannedLicence,
  ],
])('A change that %s can be taken back', async (_, answers, change, sent, licence) => {
  sandbox.reset();
  await loginService({ username: 'alice@example.com', password: 'Secret123', remember_credentials: false });
  const before = selectContactInformation(globalState());
  const form = startValues(before, 'GB');
  const { result } = renderHook(
    () =>
      useSaveMemberDetails({
        onFile: detailsOnFile(before, form),
        countries: [],
        region: form.region,
        scannedLicence: licence,
        refuseEmail: () => undefined,
      }),
    { wrapper },
  );
  for (const answer of answers) await sandbox.plan({ method: 'POST', path, ...answer });

  // The first save uses up the planned answers. The second goes through the same hook instance,
  // which remembers what the server may hold by then, and takes the change back.
  await act(() => result.current.save({ ...form, ...change }));
  await act(() => result.current.save(form));
  expect(await changesSent()).toEqual(sent);
  // The session is fetched again before the comparison, so that the check is on the server's
  // details and not on what the saves left in the store.
  await getCurrentSession();
  expect(selectContactInformation(globalState())).toMatchObject({
    specialOffers: before.specialOffers,
    city: before.city,
  });
});
