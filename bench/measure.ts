import { performance } from 'node:perf_hooks';

import { largeSession } from './session';

type Sample = () => number | Promise<number>;

export const ROUNDS = 21;
/** The engine makes faster what runs often. Samples taken meanwhile would differ from run to run. */
const WARM_UP_MS = 200;
/** A piece of work is repeated until the clock can tell its time well. */
const SHORTEST_MS = 5;

const sessionText = JSON.stringify(largeSession());

/** Reads a session of 300 KB, as after every answer of the server: the unit of all work on the script thread. */
export const parseSession = () => void JSON.parse(sessionText);

/** How many session parses (SP) a piece of work takes. */
export function inSessionParses(work: () => void): Promise<number> {
  return compare(timer(work), timer(parseSession));
}

/** How long a piece of work takes, in milliseconds. */
export function inMilliseconds(work: () => void): number {
  return median(Array.from({ length: ROUNDS }, timer(work)));
}

/** The ratio of two medians. Both are sampled in turn, so that a busy machine slows both. */
export async function compare(sample: Sample, sampleBase: Sample): Promise<number> {
  const own: number[] = [];
  const base: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    own.push(await sample());
    base.push(await sampleBase());
  }
  return median(own) / median(base);
}

export function median(numbers: number[]): number {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? NaN;
}

function timer(work: () => void): () => number {
  const run = (times: number) => {
    const start = performance.now();
    for (let i = 0; i < times; i += 1) work();
    return performance.now() - start;
  };
  for (const start = performance.now(); performance.now() - start < WARM_UP_MS; ) work();
  let times = 1;
  while (run(times) < SHORTEST_MS) times *= 2;
  return () => run(times) / times;
}
