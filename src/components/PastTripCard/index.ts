export { PastTripCard } from './PastTripCard';
export type { PastTripCardProps } from './PastTripCard';
