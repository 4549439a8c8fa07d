/** What the calendar chooses, and where it leads. Days are "YYYY-MM-DD", and empty when not chosen. */
export interface CalendarDays {
  pickupDate: string;
  returnDate: string;
  /** Without it nobody can go on. */
  missing?: 'pickupDate' | 'returnDate';
  setPickup: (day: string) => void;
  setReturn: (day: string) => void;
  clearReturn: () => void;
  goOn: () => void;
}
