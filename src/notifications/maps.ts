// Filled next.
import type { Branch } from '@/client-library/records';

export type BranchAddress = Partial<Branch['address']>;

/** Where a map app is to lead. `formattedAddress` comes before `address`. */
export interface MapPlace {
  latitude: number;
  longitude: number;
  name: string;
  formattedAddress?: string;
  address?: BranchAddress;
}

/** The address in one line. */
export function getCopiableLocationAddress(_address?: BranchAddress | null): string {
  return '';
}

/** Shows the place in the phone's map app. */
export async function openMap(_place: MapPlace): Promise<void> {}

/** Lets the phone's map app look for petrol stations around a point. */
export async function findNearByGasStation(_latitude: number, _longitude: number): Promise<void> {}

/** For pictures of maps. */
export function getStaticMapApiKey(): string {
  return '';
}

export async function copyToClipboard(_text: string): Promise<void> {}
