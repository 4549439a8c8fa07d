import { createContext, use } from 'react';

import { Day, type DayProps } from '@/components/DatePicker';
import { checkIfDateExceedsMaxDuration } from '@/foundation/dates';

interface BranchDaysValue {
  /** "YYYY-MM-DD" of each, with commas between. */
  closedDays: string;
  /** Of a current rental, with its own offset from UTC. */
  latestReturn?: string;
}

/** The days on which the branch can't be used. As a context they change without drawing all other days again. */
export const BranchDays = createContext<BranchDaysValue>({ closedDays: '' });

export const renderBranchDay = (day: DayProps) => <BranchDay {...day} />;

function BranchDay(day: DayProps) {
  const { closedDays, latestReturn } = use(BranchDays);
  const date = day.date?.dateString;
  const isClosed = date !== undefined && closedDays.includes(date);
  return (
    <Day
      {...day}
      state={isClosed ? 'disabled' : day.state}
      hasExceededMaxDuration={checkIfDateExceedsMaxDuration({
        date,
        maxDuration: latestReturn,
        granularity: 'day',
      })}
    />
  );
}
