import { createContext, use } from 'react';

import { Day, type DayProps } from '@/components/DatePicker';

interface BranchDaysValue {
  /** "YYYY-MM-DD" of each, with commas between. */
  closedDays: string;
  /** On which a current rental may end, "YYYY-MM-DD". */
  latestDay?: string;
}

/** The days on which the branch can't be used. As a context they change without drawing all other days again. */
export const BranchDays = createContext<BranchDaysValue>({ closedDays: '' });

export const renderBranchDay = (day: DayProps) => <BranchDay {...day} />;

function BranchDay(day: DayProps) {
  const { closedDays, latestDay } = use(BranchDays);
  const date = day.date?.dateString;
  const isClosed = date !== undefined && closedDays.includes(date);
  return (
    <Day
      {...day}
      state={isClosed ? 'disabled' : day.state}
      hasExceededMaxDuration={Boolean(date && latestDay && date > latestDay)}
    />
  );
}
