import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import type { TextKey } from '@/localization';
import { BiometricsOption, type BiometricsKind } from '@/services/biometrics';

/** What the phone's user is asked, by what the phone can recognise them by. */
export const biometricsTitleByOption: Record<BiometricsKind, TextKey | ''> = {
  [BiometricsOption.combo]: 'biometrics_signin_question',
  [BiometricsOption.facialRecognition]: 'faceid_signin_title',
  [BiometricsOption.fingerprint]: 'fingerprint_signin_one',
  [BiometricsOption.iris]: '',
  [BiometricsOption.none]: '',
};

export const testIds = {
  fingerprintImage: 'biometricsFingerprintImage',
  faceImage: 'biometricsFaceImage',
  notNow: 'biometricsNotNow',
  enable: 'biometricsEnable',
} as const;

export const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    padding: Padding.small,
  },
  // As high without a picture, so that nothing moves when the phone has told what it can do.
  images: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, minHeight: Sizes.xxxxLarge },
  image: { width: Sizes.xxxxLarge, height: Sizes.xxxxLarge },
  separator: { width: Strokes.hairline, height: Sizes.xxxxLarge, backgroundColor: Colors.secondary5 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: Spacing.xxSmall },
});
