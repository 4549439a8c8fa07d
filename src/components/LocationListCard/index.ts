export { BUTTON_MIDDLE, LocationListCard } from './LocationListCard';
export type { LocationListCardProps } from './LocationListCard';
