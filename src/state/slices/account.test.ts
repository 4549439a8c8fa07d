import { globalState } from '../global-store';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { key, toPlain } from '../selecting';
import '../store';
import {
  cleanAddressInfo,
  cleanDLInfo,
  cleanIndividualId,
  cleanLastStep,
  cleanPersonalInfo,
  cleanSelectedRegionCode,
  clearNotificationData,
  setAddressInfo,
  setDLInfo,
  setIndividualId,
  setLastStep,
  setNotificationTripId,
  setNotificationType,
  setPersonalInfo,
  setSelectedRegionCode,
} from './account';

const draft = () => toPlain<object>(globalState().getIn(key('app.enrollment')));

test('Each step of an enrolment replaces and clears its own members', () => {
  const license = { first_name: 'Ana', drivers_license: { license_number: '1' } };
  const home = { address: { street_addresses: ['1 High Street'], postal: 'N1' } };
  const personal = { email: 'ana@example.com', phones: [{ phone_number: '123' }] };
  setDLInfo({ first_name: 'Eva', drivers_license: { license_number: '2', country_code: 'GB' } });
  setAddressInfo(home);
  setPersonalInfo(personal);
  setIndividualId('i');
  setDLInfo(license);
  expect(draft()).toEqual({ ...license, ...home, ...personal, individual_id: 'i' });

  cleanDLInfo();
  cleanIndividualId();
  expect(JSON.stringify(draft())).toBe(JSON.stringify({ ...home, ...personal }));
  cleanPersonalInfo();
  expect(draft()).toEqual(home);
  cleanAddressInfo();
  expect(draft()).toEqual({});
});

test('The phone field goes back to the country that the user has chosen meanwhile', () => {
  const region = () => globalState().getIn(key('app.phone.selectedRegionCode'));
  setPreferredLocale({ regionCode: 'DE' });
  setSelectedRegionCode('FR');
  expect(region()).toBe('FR');
  cleanSelectedRegionCode();
  expect(region()).toBe('DE');
});

test('A check-in begins at its first step again', () => {
  const before = globalState();
  cleanLastStep();
  expect(globalState()).toBe(before);
  setLastStep(4);
  cleanLastStep();
  expect(globalState()).toEqual(before);
});

test('A notification is forgotten whole', () => {
  setNotificationTripId('70001');
  setNotificationType('pickupReminder');
  clearNotificationData();
  expect(toPlain(globalState().get('app'))).toMatchObject({ notification: {} });
  expect(globalState().hasIn(key('app.notification.tripIdentifier'))).toBe(false);
});
