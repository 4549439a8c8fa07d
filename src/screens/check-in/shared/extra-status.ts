import type { Extra } from '@/client-library/records';
import { ExtraStatus } from '@/state/constants/extras';

/** Whether the renter has no choice: the branch wants it, or the rate includes it. */
export const isFixed = ({ status }: Pick<Extra, 'status'>): boolean =>
  status === ExtraStatus.MANDATORY || status === ExtraStatus.INCLUDED;
