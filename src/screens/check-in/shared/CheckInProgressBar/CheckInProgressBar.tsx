import { StyleSheet } from 'react-native';

import { Separator } from '@/design-system';
import { Colors, Strokes } from '@/design-system/theme';
import { ProgressBar } from './ProgressBar';
import { useCheckInProgressBar } from './useCheckInProgressBar';

export interface CheckInProgressBarProps {
  /** The step of the screen, from 1. */
  currentStep: number;
  testID?: string;
}

/** How far the check-in has come. It stands right below the header. */
export function CheckInProgressBar({ currentStep, testID = 'checkInProgressBar' }: CheckInProgressBarProps) {
  const { step, lastStep, totalSteps } = useCheckInProgressBar({ currentStep });
  return (
    <>
      <ProgressBar step={step} totalSteps={totalSteps} animatedFrom={lastStep} testID={testID} />
      <Separator style={styles.line} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
});
