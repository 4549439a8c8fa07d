import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { noteFailure, useNextChance } from '@/hooks/useTryAgain';
import { quietly } from '@/services/request';
import { fetchCarClassDetails } from '@/services/calls/booking';
import type { CallOptions } from '@/services/request';

interface Redemption {
  /** The class of the booking. */
  code: string | undefined;
  /** What the booking pays with points already. */
  bookedDays: number;
  maxDays: number;
  onFailure: (failure: unknown) => void;
}

/** The days to pay with points. Each number of days is priced by the server, but for the one that is booked. */
export function usePricedDays({ code, bookedDays, maxDays, onFailure }: Redemption) {
  const [days, setDays] = useState(bookedDays || maxDays);
  const [isPriced, setIsPriced] = useState(false);
  /** The newest choice. Presses can come faster than the page is drawn, and answers in any order. */
  const latest = useRef({ days, hasFailed: false });

  const price = (tell = onFailure, options?: CallOptions) => {
    const own = latest.current;
    if (!code || own.days === bookedDays) return;
    own.hasFailed = false;
    fetchCarClassDetails(code, own.days, own.days === 0, options).then(
      () => latest.current === own && setIsPriced(true),
      (failure: unknown) => {
        own.hasFailed = true;
        if (latest.current === own) tell(failure);
      },
    );
  };

  const priceFirst = useEffectEvent(price);
  useEffect(() => priceFirst(), []);
  useNextChance(() => {
    if (latest.current.hasFailed) price(noteFailure, quietly);
  });

  return {
    days,
    isPriced: isPriced || days === bookedDays,
    /** Says whether there was room for another day, or for one less. */
    step: (by: 1 | -1): boolean => {
      const next = latest.current.days + by;
      if (next < 0 || next > maxDays) return false;
      latest.current = { days: next, hasFailed: false };
      setDays(next);
      setIsPriced(false);
      price();
      return true;
    },
  };
}
