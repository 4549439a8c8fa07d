import type { Branch } from '@/client-library/records';
import { LocationTypes } from '../constants/location-types';

/**
 * Whether the branch may tell the way from the airport's terminal. Some airports have none to tell. Within a trip a branch
 * can come without the list.
 */
export const hasTerminalDirections = ({
  location_type,
  wayfindings,
}: Partial<Pick<Branch, 'location_type' | 'wayfindings'>> = {}): boolean =>
  location_type === LocationTypes.airport && (!wayfindings || wayfindings.some(({ text }) => text));
