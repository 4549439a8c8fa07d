export { Accordion, AccordionVariants } from './Accordion';
export type { AccordionProps } from './Accordion';
export { ChevronIcon } from './ChevronIcon';
