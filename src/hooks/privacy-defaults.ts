import { getRegionCode } from '@/foundation/locale';
import {
  getStorageBoolean,
  getStorageString,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';

/** What is kept on the phone unless the user decides otherwise, and what says that they did. */
const followsRegion = [
  { setting: 'hasOptedInSaveReservation', touched: 'hasInteractedWithPrivacySaveReservations' },
  { setting: 'shouldSaveRenterDetails', touched: 'hasInteractedWithPrivacySaveContactInformation' },
] as const;

/** The search history is kept everywhere; bookings and contact details only in the US, until the user says so. */
export function setPrivacyDefaults(): void {
  const region = getRegionCode();
  const hasMoved = getStorageString('lastLocaleReported') !== region;

  if (getStorageBoolean('saveSearchHistory') === null) setStorageBoolean('saveSearchHistory', true);
  for (const { setting, touched } of followsRegion) {
    const isUntouched = !(getStorageBoolean(touched) ?? false);
    if (getStorageBoolean(setting) === null || (hasMoved && isUntouched)) {
      setStorageBoolean(setting, region === 'US');
    }
  }
  setStorageString('lastLocaleReported', region);
}
