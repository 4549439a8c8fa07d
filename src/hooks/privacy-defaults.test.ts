import { setPreferredLocale } from '@/foundation/preferences';
import {
  getStorageBoolean,
  setStorageBoolean,
  setStorageString,
  storageInstances,
} from '@/foundation/storage';
import { setPrivacyDefaults } from './privacy-defaults';

const settings = ['saveSearchHistory', 'hasOptedInSaveReservation', 'shouldSaveRenterDetails'];
const touched = 'hasInteractedWithPrivacySaveReservations';

test.each([
  ['a first start', 'US', '', {}, [true, true, true]],
  ['a first start', 'DE', '', {}, [true, false, false]],
  [
    'a move',
    'DE',
    'US',
    { hasOptedInSaveReservation: true, shouldSaveRenterDetails: true },
    [true, false, false],
  ],
  [
    'a move of somebody who chose',
    'DE',
    'US',
    {
      saveSearchHistory: false,
      hasOptedInSaveReservation: true,
      shouldSaveRenterDetails: true,
      [touched]: true,
    },
    [false, true, false],
  ],
  [
    'a start like the last one',
    'US',
    'US',
    { hasOptedInSaveReservation: false, shouldSaveRenterDetails: false },
    [true, false, false],
  ],
])('after %s in %s what is kept on the phone', (_, regionCode, last, stored, kept) => {
  storageInstances.kapp.clear();
  setPreferredLocale({ regionCode });
  setStorageString('lastLocaleReported', last);
  Object.entries(stored).forEach(([name, value]) => setStorageBoolean(name, value));
  setPrivacyDefaults();
  expect(settings.map(name => getStorageBoolean(name))).toEqual(kept);
  expect(storageInstances.kapp.getString('lastLocaleReported')).toBe(regionCode);
});
