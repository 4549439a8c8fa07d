export { ArrowView } from './ArrowView';
export type { ArrowViewProps } from './ArrowView';
