export { ReservationSection } from './ReservationSection';
export { SectionContainer, sectionContainerTestIds } from './SectionContainer';
export type { SectionContainerProps } from './SectionContainer';
