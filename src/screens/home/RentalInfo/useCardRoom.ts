import { useIsFocused } from 'expo-router';
import { useWindowDimensions } from 'react-native';

import { useStorage } from '@/hooks/useStorage';
import { selectHasUpcomingTripsAnswer } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** Outlasts the app, so that nothing moves either when it starts with the same trip. */
const CARD_HEIGHT_KEY = 'rentalCardHeight';

/**
 * The room that is kept for the card while its trip loads, and what takes down the height of the card. The last height
 * holds for members or for guests. Who has just changed sides finds nothing below the card until it is there: whatever
 * can be pressed stays where it is.
 */
export function useCardRoom(isLoggedIn: boolean) {
  const { height: screenHeight } = useWindowDimensions();
  const owner = isLoggedIn ? 'member' : 'guest';
  const [kept, setKept] = useStorage(CARD_HEIGHT_KEY, '');
  const [height, keptFor] = kept.split(' ');
  // In the browser a screen that is covered by another one has no height.
  const isShown = useIsFocused();
  // Without an answer there is no card either, which says nothing about the next time.
  const isAnswered = useAppSelector(selectHasUpcomingTripsAnswer) || !isLoggedIn;
  return {
    room: keptFor === owner ? Number(height) || 0 : screenHeight,
    keepHeight: (next: number) => {
      if (isShown && (isAnswered || next > 0)) setKept(`${next} ${owner}`);
    },
  };
}
