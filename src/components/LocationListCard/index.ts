export { LocationListCard } from './LocationListCard';
export type { LocationListCardProps } from './LocationListCard';
