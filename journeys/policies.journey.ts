import { journey } from './harness/journey';

journey('a renter reads the policies of the booking', async ({ open, press, see, world, page }) => {
  await world.signIn('alice@example.com');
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
