export interface DeviceCalendar {
  id: string;
  title: string;
  isPrimary: boolean;
  /** Kept in step with an account. */
  isSynced: boolean;
  isVisible: boolean;
  allowsModifications: boolean;
}

export interface CalendarEvent {
  title: string;
  /** Dates, or ISO 8601 texts of events that were stored meanwhile. */
  startDate: Date | string;
  endDate: Date | string;
  location?: string;
  notes?: string;
  /** Minutes from the start; negative = before it. */
  alarms?: { relativeOffset: number; method: 'alert' }[];
}

export interface NewCalendar {
  title: string;
  color: string;
}
