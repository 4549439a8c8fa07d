export { swipeableCardTestId, testIdClearIcon } from './styles';
export { SwipeableItem } from './SwipeableItem';
export type { SwipeableItemProps } from './SwipeableItem';
export { useRecentReservations } from './useRecentReservations';
export { useSearchActivity } from './useSearchActivity';
export type { LocationActivitySection, SearchActivity } from './useSearchActivity';
