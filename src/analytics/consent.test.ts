/*
 * Checks when the consent gates open and close, as choices arrive from a start, from a save in the
 * app and from news of the service. The service is mocked, while the consent module is real:
 * `start` decides what the service has on file, and `tellChange` plays its news. The module keeps
 * its statuses, refusals and awaited allowances from one test to the next, so tests begin with a
 * start of their own that reads the choices anew.
 */
import * as service from '@/platform/consent';
import type { ConsentStatus as Status } from '@/platform/consent';
import * as consent from './consent';

jest.mock('@/platform/consent');

const { functional, advertising } = consent.ConsentCategory;
let tellChange: (category: string, status: Status) => void;

/** Starts with these choices; the others were never made. */
async function start(choices: Partial<Record<string, Status>> = {}, responseString?: string) {
  jest.mocked(service.startConsent).mockResolvedValue({ responseString });
  jest.mocked(service.getConsentStatus).mockImplementation(async category => choices[category] ?? -1);
  await consent.startOneTrustManager();
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // One variable is enough, because the manager registers the same function for each category.
  jest.mocked(service.onConsentChange).mockImplementation((_category, listener) => {
    tellChange = listener;
    return () => {};
  });
});

const gates = () => [
  consent.hasAllowedDataCollection(),
  consent.hasAllowedAdvertising(),
  consent.hasAllowTargetedAdvertising(),
];

// Has to run before the other tests, since a successful start is remembered from then on.
test('a failed start leaves all gates closed, and the notice is not due', async () => {
  jest.mocked(service.startConsent).mockRejectedValue(new Error('No network'));
  // The service would show the notice, so the false below comes from the failed start alone.
  jest.mocked(service.shouldShowConsentNotice).mockResolvedValue(true);
  await consent.startOneTrustManager();
  expect(gates()).toEqual([false, false, false]);
  expect(await consent.shouldShowOneTrustBanner()).toBe(false);
  await start();
  expect(await consent.shouldShowOneTrustBanner()).toBe(true);
});

// C0003 opens the first gate and C0004 the second; the third needs both. C0002 shows up in the
// text but opens none.
test.each<[Partial<Record<string, Status>>, boolean[], string]>([
  [{}, [false, false, false], 'GB-_-'],
  [{ C0001: 1, C0002: 1 }, [false, false, false], 'GB-_-C0001,C0002'],
  [{ C0001: 1, C0003: 1, C0004: 0 }, [true, false, false], 'GB-_-C0001,C0003'],
  [{ C0004: 1 }, [false, true, false], 'GB-_-C0004'],
  [{ C0003: 1, C0004: 1 }, [true, true, true], 'GB-_-C0003,C0004'],
])('the choices %j open the gates %j', async (choices, expected, told) => {
  await start(choices);
  expect(gates()).toEqual(expected);
  expect(consent.setAnalyticsForConsentValues()).toBe(told);
});

test('a change counts at once, also one that comes while the choices are read', async () => {
  await start({ C0003: 1 });
  tellChange(functional, 0);
  // The old status is dropped before the service is asked again. It still has 1 on file, which is
  // why this gate is open at the end.
  expect(consent.hasAllowedDataCollection()).toBe(false);

  // Not awaited, so that the change arrives between question and answer. The answer for
  // advertising is -1 and must not overwrite the newer 1.
  const reading = consent.setConsentStatuses();
  tellChange(advertising, 1);
  await reading;
  expect(gates()).toEqual([true, true, true]);
});

test('a saved refusal counts before the service tells of it, an unsaved one does not', async () => {
  await start({ C0003: 1, C0004: 1 });
  jest.mocked(service.saveConsent).mockRejectedValueOnce(new Error('No network'));
  // Left pending to look at the gate while the save runs. After the failure the status is read
  // again, and the 1 on file reopens the gate.
  const saving = consent.setAllowAdvertising(false);
  expect(consent.hasAllowedAdvertising()).toBe(false);
  await expect(saving).rejects.toThrow('No network');
  expect(consent.hasAllowedAdvertising()).toBe(true);

  await consent.setAllowAdvertising(false);
  expect(service.updateConsent).toHaveBeenLastCalledWith('C0004', false);
  expect(gates()).toEqual([true, false, false]);
});

test('the last choice holds, also when the service tells of an earlier one later', async () => {
  await start();
  await consent.setAllowAdvertising(true);
  await consent.setAllowAdvertising(false);
  // News of the first allowance, which the refusal made since then outweighs.
  tellChange(advertising, 1);
  expect(consent.hasAllowedAdvertising()).toBe(false);
  tellChange(advertising, 0);
  await consent.setAllowAdvertising(true);
  tellChange(advertising, 1);
  expect(consent.hasAllowedAdvertising()).toBe(true);
});

test('late news of an allowance changes nothing once it was taken back elsewhere', async () => {
  // The mock looks into this object at each call, so filling it later changes what the service has
  // on file.
  const onFile: Partial<Record<string, Status>> = {};
  await start(onFile);
  await consent.setAllowAdvertising(true);
  expect([consent.hasAllowedAdvertising(), consent.isConsentChosen(advertising)]).toEqual([false, true]);

  onFile[advertising] = 0;
  for (const status of [0, 1] as const) {
    tellChange(advertising, status);
    // Lets the new reading, which takeChange doesn't wait for, come to its end.
    await new Promise(resolve => setImmediate(resolve));
    expect([consent.hasAllowedAdvertising(), consent.isConsentChosen(advertising)]).toEqual([false, false]);
  }
});

test('tells what the service decided for this phone', async () => {
  await start();
  expect(consent.getOneTrustSessionInfo()).toBeUndefined();

  // The date has no offset, so it is read as local time and the expected hour is the same.
  const lastLaunch = { date: '2025-06-10T09:05:00', isFirstLaunch: true };
  await start({}, JSON.stringify({ domain: { ruleDetails: { name: 'GDPR' } }, info: { lastLaunch } }));
  expect(consent.getOneTrustSessionInfo()).toEqual({
    appliedRule: 'GDPR',
    isFirstLaunch: true,
    lastLaunch: '06/10/2025 09:05:00',
  });
});
