import type { Page } from 'playwright-core';

import type { Person } from './person';
import type { World } from './world';

export interface Traveller extends Person {
  world: World;
  /** The browser's page, for what has no words here. */
  page: Page;
}

export interface Circumstances {
  dark?: boolean;
  /** A phone in German; else it is in British English. */
  german?: boolean;
  /** A phone whose text is set to twice its size. */
  largeText?: boolean;
  /** Where the phone is, "Europe/London" when absent. */
  timeZone?: string;
  /** The phone has no network. */
  offline?: boolean;
  /** Nobody has seen the offer yet that covers the dashboard until it is answered once. */
  newcomer?: boolean;
  /** It needs the app as it is released, with a file for each page: so not that of `npm start`. */
  released?: boolean;
  /** Errors in the console that belong to the journey. Any other one fails it. */
  expectedErrors?: RegExp;
}

export interface Journey {
  title: string;
  circumstances: Circumstances;
  walk: (traveller: Traveller) => Promise<void>;
}

/** The journeys of the files that were loaded, in their order. */
export const journeys: Journey[] = [];

/** A test that uses the app as a person does, as on a fresh phone and with a world of its own. */
export function journey(title: string, walk: Journey['walk']): void;
export function journey(title: string, circumstances: Circumstances, walk: Journey['walk']): void;
export function journey(title: string, ...rest: [Journey['walk']] | [Circumstances, Journey['walk']]): void {
  const [circumstances, walk] = rest.length === 1 ? [{}, rest[0]] : rest;
  journeys.push({ title, circumstances, walk });
}
