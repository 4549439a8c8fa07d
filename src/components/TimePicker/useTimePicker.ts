/*
 * Joins the branch's day, the present time, the slots, the wheel and the look of the button into
 * what the time picker's screen needs. One screen serves three tasks: choosing a pickup time,
 * choosing a return time, and changing the return of a running rental. The selected option in the
 * store tells which of the first two is due, and changing it moves the wheel on without leaving
 * the screen.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { formatDateString } from '@/foundation/dates';
import { dismissToScreen } from '@/navigation';
import { setReservationTime } from '@/services/booking/reservation';
import { hideModal, showModal } from '@/state/app-slices';
import { selectIsModifyReturn } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption, selectReturnDateTimeStrings } from '@/state/selectors/initiate';
import { setNewReturnTime } from '@/state/slices/account';
import { setIsAfterHoursReturn, setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { DateTimeOption } from './constants';
import {
  buildTimeSlots,
  getDefaultSelectionIndex,
  getSlotIndex,
  isSelectable,
  TimeSlotMode,
} from './time-slots';
import { useBranchDay } from './useBranchDay';
import { usePresentTime } from './usePresentTime';
import { useSlotLook } from './useSlotLook';
import { useTimeWheel } from './useTimeWheel';

export function useTimePicker() {
  const isModifyReturn = useAppSelector(selectIsModifyReturn);
  const option = useAppSelector(selectCurrentDateTimeOption);
  const isReturning = isModifyReturn || option === DateTimeOption.returnTime;
  const [, returnTime] = useAppSelector(selectReturnDateTimeStrings);
  // A changed rental has only a return to choose, so the option is set on each focus. The wheel
  // takes it as its step.
  useFocusEffect(
    useCallback(() => {
      if (isModifyReturn) setSelectedDateTimeOption(DateTimeOption.returnTime);
    }, [isModifyReturn]),
  );

  const { branchId, date, time, agreedTime, hours, timeZone, latestReturn, ...branch } =
    useBranchDay(isReturning);
  // A change of branch, option or date makes a new occasion and so reads the clock again.
  // Otherwise the slots are built from the same moment at each render.
  const now = usePresentTime([branchId, option, date].join());
  const data = buildTimeSlots({ date, hours, timeZone, now, isReturning, latestReturn });
  // A time chosen earlier wins, even if its row can no longer be chosen. Only without one does the
  // default look for a row that can.
  const wheel = useTimeWheel({
    openingIndex: time ? getSlotIndex(time) : getDefaultSelectionIndex(data, agreedTime),
    step: option,
  });

  const onContinueClicked = () => {
    trackActionForAdobe({ action: AnalyticsAction.ldtTimeContinuePress });
    const slot = data[wheel.getChosenIndex()];
    // Checked here against the slots themselves, as the button's disabled state reaches React a
    // little after the wheel has moved.
    if (!slot || !isSelectable(slot.mode)) return;

    if (isModifyReturn) {
      setNewReturnTime(formatDateString(slot.time, 'HH:mm'));
      dismissToScreen({ pathname: RouteConstants.modifyMyReturn });
      return;
    }
    setReservationTime(slot.time, isReturning ? 'return' : 'pickup');
    // After a pickup without a return time the screen stays. The new option makes `isReturning`
    // true, and the wheel opens again for the return. If a return time exists already, the picker
    // closes as it does after a return.
    if (isReturning) setIsAfterHoursReturn(slot.mode === TimeSlotMode.AFTER_HOUR_AVAILABLE);
    else if (!returnTime) {
      setSelectedDateTimeOption(DateTimeOption.returnTime);
      return;
    }
    // Without an option the wheel has no step and stays where it is while the screen goes away.
    setSelectedDateTimeOption(null);
    dismissToScreen({ pathname: RouteConstants.ldtScreen });
  };

  return {
    ...branch,
    ...useSlotLook({ slots: data, isReturning, windowPosition: wheel.windowPosition }),
    wheel,
    data,
    isReturning,
    onContinueClicked,
    showAfterHourReturnInstruction: () => {
      trackActionForAdobe({ action: AnalyticsAction.showAfterHoursModal });
      showModal(ModalIds.timePickerAfterHourReturnPolicy);
    },
    modalDismissed: () => hideModal(),
  };
}
