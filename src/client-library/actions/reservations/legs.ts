import { BATCH_ACTIONS, CLEAN } from '../../constants';
import type { ExchangeType } from '../../records';
import type { BatchAction, LibraryAction } from '../../store/actions';
import type { Middleware } from '../../store/types';

/** The given leg, or both. */
export const legsOf = (exchangeType?: ExchangeType): readonly ExchangeType[] =>
  exchangeType ? [exchangeType] : ['pickup', 'return'];

// A location is written after a load. When its leg was set again or cleared in the meantime, the later wish holds.
const latest: Record<ExchangeType, number> = { pickup: 0, return: 0 };

/** Overrules earlier settings of these legs. The result tells which of them nothing has overruled since. */
export function claimLegs(legs: readonly ExchangeType[]): () => ExchangeType[] {
  const numbers = legs.map(leg => (latest[leg] += 1));
  return () => legs.filter((leg, index) => latest[leg] === numbers[index]);
}

/** Cleaning the booking clears its locations too, whoever asks for it. */
export const watchCleaning: Middleware = () => next => action => {
  if (clearsLocations(action as LibraryAction | BatchAction)) claimLegs(legsOf());
  return next(action);
};

function clearsLocations(action: LibraryAction | BatchAction): boolean {
  if (action.type === BATCH_ACTIONS) return (action.actions as LibraryAction[]).some(clearsLocations);
  return action.type === CLEAN.CLEAN_RESERVATION_STATE && action.cleanState?.cleanInitiateState === true;
}
