import type { ApiError } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { getLastMember, hasMemberInSight } from './session-gate';

/** How often somebody has signed out by hand since the app started. */
let farewells = 0;

/** Whoever holds the phone from now on is somebody else, as far as the app can tell. */
export const changePerson = (): void => void (farewells += 1);

/**
 * Tells later whether the phone is in other hands by then: somebody has signed out, or another member has signed in. Guests
 * who sign in stay who they are, and so do members whose session has ended.
 */
export function watchPerson(): () => boolean {
  const before = { farewells, member: memberInSight() };
  return () => {
    const member = memberInSight();
    const isOther = before.member !== '' && member !== '' && member !== before.member;
    return isOther || farewells !== before.farewells;
  };
}

/** Tells later whether another member has signed in than the last one on this phone, in sight or not. */
export function watchMember(): () => boolean {
  const before = getLastMember();
  return () => before !== '' && getLastMember() !== before;
}

const memberInSight = (): string => (hasMemberInSight() ? getLastMember() : '');

/** How a call ends whose answer is no longer for who holds the phone. They hear nothing of it. */
export const forSomebodyElse: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'Somebody else holds the phone by now.',
  exception: 'canceled',
};

/** For between two steps of what takes a while. */
export function endIfOver(isOver?: () => boolean): void {
  if (isOver?.()) throw forSomebodyElse;
}
