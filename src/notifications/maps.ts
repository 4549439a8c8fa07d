import type { Branch } from '@/client-library/records';
import { ServiceKeys } from '@/foundation/build-settings';
import { openUrl } from '@/foundation/links';
import { copyText } from '@/platform/clipboard';

type BranchAddress = Partial<Branch['address']>;

/** Where a map app is to lead. `formattedAddress` comes before `address`. */
interface MapPlace {
  latitude: number;
  longitude: number;
  name: string;
  formattedAddress?: string;
  address?: BranchAddress;
}

/** The dialog's title when the phone has no map app. */
const NO_MAP_APP = 'alert';

/** The address in one line, without what is missing. */
export function getCopiableLocationAddress(address?: BranchAddress | null): string {
  if (!address) return '';
  const { street_addresses: [street] = [], city, country_subdivision_code: subdivision, postal } = address;
  return [street, city, subdivision, postal].filter(Boolean).join(', ');
}

/** Shows the place in the phone's map app. */
export async function openMap({
  latitude,
  longitude,
  name,
  address,
  formattedAddress = getCopiableLocationAddress(address),
}: MapPlace): Promise<void> {
  const target = escapeMarks(formattedAddress) || `${latitude},${longitude}`;
  await openUrl(`geo:0,0?q=${target}(${escapeMarks(name)})`, NO_MAP_APP);
}

/** Lets the phone's map app look for petrol stations around a point. */
export async function findNearByGasStation(latitude: number, longitude: number): Promise<void> {
  await openUrl(`geo:${latitude},${longitude}?q=gas+stations`, NO_MAP_APP);
}

/** For pictures of maps. */
export function getStaticMapApiKey(): string {
  return ServiceKeys.staticMaps;
}

export async function copyToClipboard(text: string): Promise<void> {
  await copyText(text);
}

/** These would end the search or change its text. Map apps show other marks only when they are not encoded. */
function escapeMarks(text: string): string {
  return text.replaceAll(/[%&#]/g, encodeURIComponent);
}
