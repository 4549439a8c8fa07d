/**
 * Times of the sample world. Branches think in their own wall clock ("2025-06-12T10:00"), the world in instants.
 */

import type { ClockText } from '../../src/client-library/records';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** "Today" is the day at the sample world's home. */
const HOME_ZONE = 'Europe/London';

/** The day of an instant, "2025-06-10". */
export function dayOf(instant: Date, timeZone = HOME_ZONE): string {
  return wallClock(instant, timeZone).slice(0, 10);
}

export function addDays(day: string, days: number): string {
  return new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);
}

/** The same day in another year; the 29th of February becomes the 28th. */
export function yearsFrom(day: string, years: number): string {
  const moved = `${Number(day.slice(0, 4)) + years}${day.slice(4)}`;
  return moved.replace('-02-29', '-02-28');
}

/** The wall clock of a time zone at an instant. */
export function wallClock(instant: Date, timeZone: string): string {
  return clock(timeZone).format(instant).replace(' ', 'T');
}

/** The instant at which a time zone's clock shows the given time. */
export function instantOf(time: ClockText, timeZone: string): Date {
  const asUtc = Date.parse(`${time}Z`);
  const ahead = (at: number) => Date.parse(`${wallClock(new Date(at), timeZone)}Z`) - at;
  const guess = asUtc - ahead(asUtc);
  // The zone may change its clock between the guess and the true instant.
  return new Date(asUtc - ahead(guess));
}

/** A wall-clock time in UTC, in the same form. */
export function inUtc(time: string, timeZone: string): string {
  return instantOf(time, timeZone).toISOString().slice(0, 16);
}

/** "2025-06-12T18:00:00+01:00" */
export function withOffset(time: string, timeZone: string): string {
  const minutes = (Date.parse(`${time}Z`) - instantOf(time, timeZone).getTime()) / MINUTE;
  const part = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return `${time}:00${minutes < 0 ? '-' : '+'}${part(Math.abs(minutes) / 60)}:${part(Math.abs(minutes) % 60)}`;
}

/** Days that a rental counts: each begun one, at least one. */
export function rentalDays(pickupTime: string, returnTime: string): number {
  return Math.max(1, Math.ceil((Date.parse(`${returnTime}Z`) - Date.parse(`${pickupTime}Z`)) / DAY));
}

export function ageOn(day: string, birthDate: string): number {
  const years = Number(day.slice(0, 4)) - Number(birthDate.slice(0, 4));
  return day.slice(5) < birthDate.slice(5) ? years - 1 : years;
}

const clocks = new Map<string, Intl.DateTimeFormat>();

function clock(timeZone: string): Intl.DateTimeFormat {
  let format = clocks.get(timeZone);
  if (!format) {
    // Swedish writes dates as ISO 8601 does.
    format = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'short' });
    clocks.set(timeZone, format);
  }
  return format;
}
