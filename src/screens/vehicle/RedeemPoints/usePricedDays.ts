import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fetchCarClassDetails } from '@/services/calls/booking';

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
  const latest = useRef({ days });

  const price = () => {
    const own = latest.current;
    if (!code || own.days === bookedDays) return;
    fetchCarClassDetails(code, own.days, own.days === 0).then(
      () => latest.current === own && setIsPriced(true),
      (failure: unknown) => latest.current === own && onFailure(failure),
    );
  };

  const priceFirst = useEffectEvent(price);
  useEffect(() => priceFirst(), []);

  return {
    days,
    isPriced: isPriced || days === bookedDays,
    /** Says whether there was room for another day, or for one less. */
    step: (by: 1 | -1): boolean => {
      const next = latest.current.days + by;
      if (next < 0 || next > maxDays) return false;
      latest.current = { days: next };
      setDays(next);
      setIsPriced(false);
      price();
      return true;
    },
  };
}
