/*
 * Joins the place of a step in the check-in with the step shown last, and draws the bar and a line
 * from both. The number shown can differ from the screen's own: a covered first step shows 4 once
 * the fourth is open.
 */
import { StyleSheet } from 'react-native';

import { Separator } from '@/design-system';
import { Colors, Strokes } from '@/design-system/theme';
import { useStep, type StepRoute } from '../../steps';
import { ProgressBar } from './ProgressBar';
import { useCheckInProgressBar } from './useCheckInProgressBar';

interface CheckInProgressBarProps {
  /** The step of the screen. */
  step: StepRoute;
  testID?: string;
}

/** How far the check-in has come. It stands right below the header. */
export function CheckInProgressBar({ step, testID = 'checkInProgressBar' }: CheckInProgressBarProps) {
  const { number, total } = useStep(step);
  // lastStep is where the fill starts, so it goes on from the bar before.
  const { step: shown, lastStep } = useCheckInProgressBar({ currentStep: number });
  return (
    <>
      <ProgressBar step={shown} totalSteps={total} animatedFrom={lastStep} testID={testID} />
      <Separator style={styles.line} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
});
