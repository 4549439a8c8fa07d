import { useEffect, useRef, type RefObject } from 'react';

/**
 * For what comes after a call: the back key can have closed the screen by then. Its modals would stay visible to the
 * store without ever showing, and a way back would close somebody else's screen.
 */
export function useIsMounted(): Readonly<RefObject<boolean>> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
