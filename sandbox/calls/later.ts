import type { CallTable } from '../core/call';
import { HttpError } from '../core/call';

/** Calls that the server has and the sandbox doesn't yet. They say so, lest somebody takes them for empty answers. */
const names = [
  'GET ticket/retrieve',
  'GET ticket/initiate',
  'POST ticket/associate',
  'POST ticket/driver/searchByDriverLicense',
  'POST ticket/driver/confirm',
  'POST ticket/driver/ackYoungFee',
  'POST ticket/details/confirm',
  'POST ticket/upgradeCarClass',
  'POST ticket/undoUpgradeCarClass',
  'POST ticket/extras/protections',
  'POST ticket/extras/equipment',
  'POST ticket/extras/protections/submit',
  'POST ticket/extras/equipment/submit',
  'POST ticket/payment/initiate',
  'POST ticket/payment/recordPaymentTransaction',
  'POST ticket/payment/confirm',
  'GET ticket/termsAndConditions',
  'POST ticket/commit',
  'POST ticket/session/clear',
  'POST ticket/modify/start',
  'POST ticket/modify/abort',
  'POST ticket/cancel',
  'GET deeplink/v3',
];

export const laterCalls: CallTable = Object.fromEntries(
  names.map(name => [
    name,
    {
      answer: () => {
        throw new HttpError(501, `The sandbox has no "${name}" yet.`);
      },
    },
  ]),
);
