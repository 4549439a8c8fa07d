import type { ApiError } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { endIfOver, watchPerson } from '@/state/person';
import { noteStrayChange } from '@/state/session-gate';
import { meet, type Matter } from './effect';
import { findHolding, giveWayTo, heldBack } from './in-doubt';
import { inTime } from './in-time';
import type { CallOptions } from './request';

/** Who comes after it waits a little longer, and so still gets a turn. */
const LONGEST_TURN_MS = 9000;

let turnsBegun = 0;
/** The newest one that has ended and is for good. */
let newestForGood = 0;

/** A change, with all calls that belong to it, or something that people have asked for. */
export class Turn {
  /** Something went out that may have booked, charged or saved. So it has to come to its end. */
  isForGood = false;
  /** Nobody waits for it any more. */
  isLeft = false;
  readonly number = (turnsBegun += 1);
  private readonly calls = new AbortController();
  private readonly start = openPromise<number>();
  private readonly stop = openPromise();

  constructor(
    /** What only reads has none, and meets nothing. */
    readonly matter: Matter | undefined,
    /** Whether the phone is in other hands since. */
    readonly isOver: () => boolean,
    readonly goesOn: boolean,
  ) {
    line.add(this);
  }

  /** Ends its calls once it is broken off. */
  get signal(): AbortSignal {
    return this.calls.signal;
  }

  begin(): void {
    this.start.complete(Date.now());
  }

  end(): void {
    line.delete(this);
    if (this.isForGood) newestForGood = Math.max(newestForGood, this.number);
    // It may never have begun.
    this.begin();
    this.stop.complete();
  }

  /** Completes when the next one may begin. What was only opened or filled in gives way to who waits long for it. */
  async makeWay(isWanted: () => boolean): Promise<void> {
    const patience = (await this.start.promise) + LONGEST_TURN_MS - Date.now();
    const isLate = (await inTime(this.stop.promise, 'late', patience)) === 'late';
    if (isLate && !this.isForGood && isWanted()) this.breakOff();
    await this.stop.promise;
  }

  breakOff(): void {
    this.end();
    // The server may do it all the same, so calls look at what is open.
    if (this.matter) noteStrayChange();
    this.calls.abort();
  }
}

/** Those that are under way or wait, in their order. */
const line = new Set<Turn>();

/**
 * For who waits from now on. What it gives is for when they leave: it ends all turns that have begun since, and tells so.
 * Once one of them has saved something, they all go on, as what follows belongs to that.
 */
export function watchTurns(): () => boolean {
  const before = turnsBegun;
  return () => {
    const since = [...line].filter(({ number, goesOn }) => number > before && !goesOn);
    if (newestForGood > before || since.some(({ isForGood }) => isForGood)) return false;
    for (const turn of since) {
      turn.isLeft = true;
      turn.breakOff();
    }
    return true;
  };
}

/** How a call ends whose caller waits for it no longer. They hear nothing of it. */
export const hasLeft: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'The user has left what this was for.',
};

interface Manner {
  /** A change with a name asks by itself what became of an earlier try. */
  name?: string;
  /** It only wants to come after the others, and nothing is broken off for it. */
  changesNothing?: boolean;
  /** Also when people wait for it no longer. */
  goesOn?: boolean;
}

/**
 * Makes a change while no other one is under way that it can meet, and nothing of its matter is in doubt. Its calls take
 * the options that it gets. When its turn does not come for longer than people wait, it fails as without a network, and
 * nothing was sent.
 */
export async function inTurn<Answer>(
  matter: Matter | undefined,
  change: (part: CallOptions) => Promise<Answer>,
  options: CallOptions = {},
  { name, changesNothing = false, goesOn = false }: Manner = {},
): Promise<Answer> {
  if (options.turn) return change(options);
  const isOver = options.opts?.isOver ?? watchPerson();
  // For what somebody else has left under way nobody waits.
  const before = [...line].filter(other => meet(other.matter, matter) && !other.isOver());
  const holding = findHolding(matter, name);
  const turn = new Turn(matter, isOver, goesOn);
  const part = partOf({ ...options, turn, opts: { isOver } });
  let isLate = false;
  const wait = async () => {
    await Promise.all(before.map(other => other.makeWay(() => !changesNothing && !isLate)));
    for (const other of holding) if (!isLate) await giveWayTo(other, part);
  };

  try {
    // Nothing is awaited in vain: callers see at once that their call runs.
    if (before.length + holding.length > 0) {
      isLate = (await inTime(wait(), 'late')) === 'late';
      endIfOver(isOver);
      if (isLate) throw heldBack();
    }
    turn.begin();
    return await change(part);
  } finally {
    turn.end();
    endIfLeft(turn);
  }
}

/** Also what completes with its failure, or does without an answer. */
function endIfLeft({ isLeft }: Turn): void {
  if (isLeft) throw hasLeft;
}

/** The options of a call that belongs to another one, whose turn it is. */
export const partOf = ({ skipShowNetworkErrorModal, turn, opts }: CallOptions): CallOptions => ({
  skipShowNetworkErrorModal,
  turn,
  opts: { isOver: opts?.isOver },
});

function openPromise<Value = void>() {
  let complete: (value: Value) => void = () => {};
  const promise = new Promise<Value>(resolve => (complete = resolve));
  return { promise, complete };
}
