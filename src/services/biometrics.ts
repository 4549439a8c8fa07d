/*
 * Translates the kinds of biometrics that the platform reports into the app's own names, and boils
 * them down to a single option. The platform's list goes through a lookup table, and the result is
 * then searched for finger and face. The prompt goes straight to the platform, without a look at
 * these options.
 */
import { tx } from '@/localization';
import type { BiometricKind, BiometricResult } from '@/platform/biometrics';
import { authenticate, getBiometricKinds } from '@/platform/biometrics';

export { hasBiometricSensor as hasBiometricHardware, isBiometricEnrolled } from '@/platform/biometrics';

/** What the phone can recognise its user by. `combo` is finger and face. */
export const BiometricsOption = {
  fingerprint: 'FINGERPRINT',
  facialRecognition: 'FACIAL_RECOGNITION',
  iris: 'IRIS',
  combo: 'COMBO',
  none: 'NONE',
} as const;

export type BiometricsKind = (typeof BiometricsOption)[keyof typeof BiometricsOption];

const options: Record<BiometricKind, BiometricsKind> = {
  fingerprint: BiometricsOption.fingerprint,
  face: BiometricsOption.facialRecognition,
  iris: BiometricsOption.iris,
};

export const supportedBiometricTypes = async (): Promise<BiometricsKind[]> =>
  (await getBiometricKinds()).map(kind => options[kind]);

/** Iris alone counts as none. */
export async function getBiometricOptionsAvailable(): Promise<BiometricsKind> {
  const { fingerprint, facialRecognition, combo, none } = BiometricsOption;
  const supported = await supportedBiometricTypes();
  const hasFace = supported.includes(facialRecognition);
  // Finger with face gives COMBO, finger alone FINGERPRINT. Without a finger, face and iris give
  // FACIAL_RECOGNITION, because iris is not looked for.
  if (supported.includes(fingerprint)) return hasFace ? combo : fingerprint;
  return hasFace ? facialRecognition : none;
}

/** Asks for a finger or a face. */
export const biometricAuthenticate = (): Promise<BiometricResult> =>
  authenticate({ title: tx('fingerprint_sensor_header'), cancelLabel: tx('fingerprint_sensor_cancel') });
