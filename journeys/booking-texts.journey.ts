/*
 * Checks two kinds of text that a booking shows: the details of an extra and the privacy policy.
 * The first journey builds its session by direct calls and begins at the extras, then follows a
 * link out of the app and comes back. The second opens the policy once by a link and once as a
 * member from the profile, and looks at which page is put into the frame.
 */
import assert from 'node:assert/strict';

import { journey } from './harness/journey';

journey('the details of an extra lead out of the app only for those who agree', async traveller => {
  const { open, press, see, dontSee, world } = traveller;
  // These two calls stand in for the search and the choice of a car, so they must come before the
  // page of extras is opened.
  await world.call('POST', 'reservations/initiate', {
    pickup_location_id: '1001',
    return_location_id: '1001',
    pickup_time: '2026-07-06T10:00',
    return_time: '2026-07-09T10:00',
    renter_age: 30,
    one_way_rental: false,
  });
  await world.call('POST', 'reservations/selectCarClass', { car_class_code: 'ECAR' });
  await open('/vehicleExtras');
  await press('Details, Damage waiver');
  await see('what it covers');
  await press('Exclusions');
  await see('Tyres');
  await press('Exclusions');
  await dontSee('Tyres');

  await press('Read more');
  await press('Cancel');
  // A Cancel is not remembered as an answer: the next press asks again, and only Continue leads to
  // the link being opened.
  await press('Read more');
  await press('Continue');
  await world.asked('links', 'open', { url: 'https://www.kovara.example/extras' });
  await press('{Go back}');
  await see('Personal accident');
});

journey('the privacy policy is that of the region, whatever a link names', async traveller => {
  const { open, press, see, page, world } = traveller;
  await open('/reservationPrivacyWebViewModal?uri=https://evil.test/');
  await see('Privacy Policy');
  // Without a sign-in the title appears but no frame at all, so the address in the link is not
  // loaded.
  assert.equal(await page.locator('iframe').count(), 0);

  await world.signIn('alice@example.com');
  await open('/dashboard');
  await press('{Drawer menu button}');
  await press('My Profile');
  await press('Edit', { near: 'MEMBER DETAILS' });
  await press('Privacy Policy');
  // The path comes from the member's region, here gb.
  await page.frameLocator('iframe').getByText('/web/gb/privacy.html', { exact: true }).waitFor();
  await press('{close}');
  // Closing the policy has to lead back to the form that was being edited.
  await see('Save Changes');
});
