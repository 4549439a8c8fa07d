/** Noon of a day "YYYY-MM-DD" in Greenwich, where the dialog opens too: so it matters nowhere in which zone the phone is. */
export function toDate(day: string): Date {
  const date = new Date(`${day}T12:00Z`);
  return Number.isNaN(date.getTime()) ? new Date() : date;
}

export const toDay = (date: Date): string => date.toISOString().slice(0, 10);
