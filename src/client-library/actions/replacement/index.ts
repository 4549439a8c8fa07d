import { selectCarClassState } from './car-class';
import { driver } from './driver';
import { extras } from './extras';
import { followUp } from './follow-up';
import { hydrateUiReplacementState } from './hydration';
import { location } from './location';
import { payment } from './payment';
import { pickupDate } from './pickup';

/** A car in place of the renter's own. */
export const nuviReplacementActions = {
  hydrateUiReplacementState,
  selectCarClassState,
  driver,
  location,
  payment,
  pickupDate,
  extras,
  followUp,
};
