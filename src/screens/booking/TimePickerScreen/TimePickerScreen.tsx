import { AnalyticsState } from '@/analytics';
import { TimePicker } from '@/components/TimePicker';
import { selectIsModifyReturn } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { PickupAndReturnPickerLDT } from '../PickupAndReturnPickerLDT';
import { usePageView } from '../usePageView';

/** Chooses the times of a booking, or the new return time of a current rental. */
export function TimePickerScreen() {
  const isModifyReturn = useAppSelector(selectIsModifyReturn);
  usePageView(isModifyReturn ? AnalyticsState.modifyReturnTimePickerScreen : AnalyticsState.timePickerScreen);
  return <TimePicker header={<PickupAndReturnPickerLDT isTimePickerScreen />} />;
}
