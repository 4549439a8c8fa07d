export { swipeableCardTestId, testIdClearIcon } from './styles';
export { SwipeableItem } from './SwipeableItem';
export { useRecentReservations } from './useRecentReservations';
export { useSearchActivity } from './useSearchActivity';
