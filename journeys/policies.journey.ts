/*
 * Follows a renter to the policies of a booking, once from a booking just begun and once through
 * the links of a confirmed one. Longer texts open in an iframe, and the back button leads from
 * there to where the renter was.
 */
import { openConfirmation } from './harness/booking';
import { journey } from './harness/journey';

journey('a renter reads the policies of the booking', async ({ open, press, see, world, page }) => {
  await world.signIn('alice@example.com');
  // Begins the booking by a direct call, and must come before the page is opened, as that shows
  // the policies of the booking in progress.
  await world.call('POST', 'reservations/initiate', {
    pickup_location_id: '7001',
    return_location_id: '7001',
    pickup_time: '2026-06-12T10:00',
    return_time: '2026-06-15T10:00',
    renter_age: 30,
    one_way_rental: false,
  });
  await open('/reservationLocationPolicy?useReservationPolicies=true');
  await see('Winter tyres');
  await press('Licence requirements');
  await page.frameLocator('iframe').getByText('Bring a valid licence').waitFor();
  await press('Go Back Button');
  await see('Damage waiver');
});

journey('the links of a booking that is opened again lead to its policies', async traveller => {
  const { press, see, page } = traveller;
  const read = (text: string) => page.frameLocator('iframe').getByText(text).waitFor();
  await openConfirmation(traveller, '70001');
  await press('View Driving Licence Requirements');
  await read('Bring a licence that has been valid');
  await press('Go Back Button');
  await press('Rental-Specific Policies');
  await see('Forms of payment');
});
