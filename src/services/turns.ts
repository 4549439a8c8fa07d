import { endIfOver, watchPerson } from '@/state/person';
import type { Matter } from './effect';
import { findHolding, giveWayTo, heldBack } from './in-doubt';
import { inTime } from './in-time';
import type { CallOptions } from './request';

/** The changes that are under way or wait. Each entry completes when its change has ended. */
const line = new Set<Promise<void>>();

/**
 * Makes a change while no other one is under way, and nothing of its matter is in doubt. Its calls take the options that
 * it gets. When its turn does not come for longer than people wait, it fails as without a network, and nothing was sent.
 * A change with a name asks by itself what became of an earlier try.
 */
export async function inTurn<Answer>(
  matter: Matter,
  change: (part: CallOptions) => Promise<Answer>,
  options: CallOptions = {},
  name?: string,
): Promise<Answer> {
  if (options.isPart) return change(options);
  const isOver = options.opts?.isOver ?? watchPerson();
  const part = partOf({ ...options, opts: { isOver } });
  const before = [...line];
  const holding = findHolding(matter, name);
  let isLate = false;
  const wait = async () => {
    await Promise.all(before);
    for (const other of holding) if (!isLate) await giveWayTo(other, part);
  };

  let end = () => {};
  const turn = new Promise<void>(resolve => (end = resolve));
  line.add(turn);
  try {
    // Nothing is awaited in vain: callers see at once that their call runs.
    if (before.length + holding.length > 0) {
      isLate = (await inTime(wait(), 'late')) === 'late';
      endIfOver(isOver);
      if (isLate) throw heldBack();
    }
    return await change(part);
  } finally {
    line.delete(turn);
    end();
  }
}

/** The options of a call that belongs to another one, whose turn it is. */
export const partOf = ({ skipShowNetworkErrorModal, opts }: CallOptions): CallOptions => ({
  skipShowNetworkErrorModal,
  isPart: true,
  opts: { isOver: opts?.isOver },
});
