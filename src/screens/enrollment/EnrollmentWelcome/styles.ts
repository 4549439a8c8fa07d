/*
 * Measures for the welcome page, and the ids of its three buttons.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const EnrollmentWelcomeTestIDs = {
  continue: 'enrollmentWelcomeContinue',
  card: 'enrollmentWelcomeCard',
  benefits: 'enrollmentWelcomeBenefits',
} as const;

/**
 * The picture's height follows from its width: 390 wide gives 390 × 780 / 1236, about 246. The
 * frame is taken out of the flow, so it adds nothing to that height.
 */
export const styles = StyleSheet.create({
  /** As high as it is drawn, or the car would lose its wheels. */
  picture: { width: '100%', height: 'auto', aspectRatio: 1236 / 780 },
  frame: {
    position: 'absolute',
    inset: Spacing.xxSmall,
    alignItems: 'flex-end',
    padding: Padding.nano,
    borderWidth: Strokes.hairline,
    borderColor: Colors.primaryWhite,
  },
  texts: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  title: { alignItems: 'center', gap: Spacing.nano },
  logo: { width: 96, height: 18 },
  bullets: { gap: Spacing.nano },
});
