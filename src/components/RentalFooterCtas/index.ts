export { RentalFooterCtas } from './RentalFooterCtas';
export type { RentalFooterCtasProps } from './RentalFooterCtas';
