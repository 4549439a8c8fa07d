import { CarouselCard } from './CarouselCard';
import { CarouselContainer } from './CarouselContainer';

/** Cards to swipe through, one page at a time. */
export const Carousel = { Container: CarouselContainer, Card: CarouselCard } as const;
