/**
 * A day of the phone's own calendar, "YYYY-MM-DD", as a date. It is noon there: read as a text, the date would be
 * midnight in Greenwich, and so the day before in America. Today when the text names no day.
 */
export function toDate(day: string): Date {
  const date = new Date(`${day}T12:00`);
  return Number.isNaN(date.getTime()) ? new Date() : date;
}

export function toDay(date: Date): string {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0'));
  return `${date.getFullYear()}-${month}-${day}`;
}
