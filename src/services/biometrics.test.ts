/*
 * Feeds made-up lists of kinds from the mocked platform module through the real mapping, and
 * checks which single option comes out, down to iris alone giving NONE.
 */
import type { BiometricKind } from '@/platform/biometrics';
import { getBiometricKinds } from '@/platform/biometrics';
import { getBiometricOptionsAvailable } from './biometrics';

jest.mock('@/platform/biometrics');

test.each<[BiometricKind[], string]>([
  [['fingerprint', 'face', 'iris'], 'COMBO'],
  [['fingerprint'], 'FINGERPRINT'],
  [['face', 'iris'], 'FACIAL_RECOGNITION'],
  [['iris'], 'NONE'],
])('A phone that knows %j offers %s', async (kinds, expected) => {
  jest.mocked(getBiometricKinds).mockResolvedValue(kinds);
  expect(await getBiometricOptionsAvailable()).toBe(expected);
});
