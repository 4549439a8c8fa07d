interface Thing<T> {
  contains: (other: T) => boolean;
}

/**
 * Keeps what the first of several taps hit, and tells of each tap whether it hits that thing too. A button and the text in
 * it are one thing; what has gone from the page contains nothing.
 */
export function keepFirstHit<T extends Thing<T>>() {
  let first: T | undefined;
  return (hit: T, isFirstTap: boolean): boolean => {
    if (isFirstTap || !first) first = hit;
    return first.contains(hit) || hit.contains(first);
  };
}
