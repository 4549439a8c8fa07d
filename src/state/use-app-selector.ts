import { useSelector } from 'react-redux';
import type { Selector } from './selecting';

/** Reads the state in a component, which is drawn again when the selected value is another one. */
export const useAppSelector: <Result>(selector: Selector<Result>) => Result = useSelector;
