import type { Branch } from '@/client-library/records';
import { LocationTypes } from '../constants/location-types';

/** Whether the branch tells the way from the airport's terminal. Not all airports do. */
export const hasTerminalDirections = ({
  location_type,
  wayfindings,
}: Partial<Pick<Branch, 'location_type' | 'wayfindings'>> = {}): boolean =>
  location_type === LocationTypes.airport && !!wayfindings?.some(({ text }) => text);
