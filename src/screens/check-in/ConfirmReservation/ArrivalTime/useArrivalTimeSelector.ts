import { useState } from 'react';

import type { ClockText } from '@/client-library/records';
import { usePresentTime } from '@/components/TimePicker/usePresentTime';
import { selectPickUpLocationInfo } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { buildArrivalSlots } from './arrival-slots';

export interface ArrivalTimeProps {
  /** Of the ticket, as the clock at the branch shows it. */
  pickupTime: ClockText;
  /** Sends the new time. False when that failed. */
  onTimeSelected: (time: ClockText) => Promise<boolean>;
}

export function useArrivalTimeSelector({ pickupTime, onTimeSelected }: ArrivalTimeProps) {
  const [isTimePickerOpen, setIsTimePickerOpen] = useState(false);
  const [selectedTimeSlot, setSelectedTimeSlot] = useState(pickupTime);
  // However often the time is moved, it stays near the one that was booked.
  const [anchor] = useState(pickupTime);
  const { timezone: timeZone, hours } = useAppSelector(selectPickUpLocationInfo);
  const now = usePresentTime(isTimePickerOpen ? 'open' : 'closed');

  const toggleTimePickerOpen = () => {
    // The ticket's time can have changed by other ways.
    if (!isTimePickerOpen) setSelectedTimeSlot(pickupTime);
    setIsTimePickerOpen(!isTimePickerOpen);
  };
  return {
    isTimePickerOpen,
    toggleTimePickerOpen,
    selectedTimeSlot,
    intervals: isTimePickerOpen ? buildArrivalSlots({ anchor, timeZone, hours, now }) : [],
    onPickerCellPress: (time: string, isSelectable: boolean) => {
      if (isSelectable) setSelectedTimeSlot(time);
    },
    onTimePicked: async () => {
      toggleTimePickerOpen();
      if (selectedTimeSlot === pickupTime) return;
      if (!(await onTimeSelected(selectedTimeSlot))) setSelectedTimeSlot(pickupTime);
    },
  };
}
