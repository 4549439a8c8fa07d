/*
 * Draws the progress line, such as step 2 of 3, then an optional title and whatever the caller
 * puts below. It keeps no state: the caller says which step it is.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { StepsSectionID, styles } from './styles';

/**
 * Text like currentStep, as both fill places in one translated sentence. A further step means
 * changing this and the union below.
 */
const LAST_STEP = '3';

interface StepsSectionProps {
  currentStep: '1' | '2' | '3';
  /** What the step is about. */
  title?: string;
  withoutDivider?: boolean;
  children?: ReactNode;
}

/** How far somebody has come, above what the step is about. */
export const StepsSection = ({ currentStep, title, withoutDivider = false, children }: StepsSectionProps) => (
  <View style={[styles.steps, !withoutDivider && styles.divider]} testID={StepsSectionID}>
    <Text variant="bodySm" color={Colors.secondary7}>
      {tx('enroll_step', null, { step: currentStep, step_count: LAST_STEP }, true)}
    </Text>
    {title && (
      <Text variant="headingLg" accessibilityRole="header">
        {title}
      </Text>
    )}
    {children}
  </View>
);
