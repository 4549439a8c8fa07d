/*
 * Narrows the map of a country by its date filter twice, first from the filter panel and then from
 * the date shown on the map itself. The first round must drop the city's pin and keep the
 * airport's, while the second is checked by the times that the availability request carries, so
 * the journey covers both what the page shows and what the server is asked.
 */
import { journey } from './harness/journey';
import { becomes } from './harness/patience';

const failures = { expectedErrors: /No classes/ };

journey('the map shows what its filters leave, and gets other dates', failures, async traveller => {
  const { open, press, see, page, world } = traveller;
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  // The two presses of Continue after the heading change no time, so the preset ones stand and the
  // request below ends in T12:00 for both days.
  const chooseDays = async (first: string, last: string) => {
    await button(first).click();
    await button(last).click();
    await press('Continue');
    await see('Pick-Up & Return Times');
    await press('Continue');
    await press('Continue');
  };
  await open('/map?title=Great Britain&type=cityOrCountry&countryCode=GB');
  await button('Northport City').waitFor();
  // Nobody needs the classes before their own page.
  const refusal = { code: 'X', message: 'No classes.', priority: 'ERROR' } as const;
  await world.plan({ method: 'GET', path: 'vehicles/categories', messages: [refusal] });
  await page.getByTestId('mapFilterIcon').click();
  await page.getByTestId('airportMapFilterId').click();
  await button('PICK-UP, Select date').click();
  await chooseDays('Saturday 20 June', 'Monday 22 June');
  await press('APPLY FILTER');
  await page.waitForURL(/\/map/);
  await button('Northport Airport').waitFor();
  await button('Northport City').waitFor({ state: 'detached' });

  await press('Sat, 20 Jun');
  await chooseDays('Tuesday 23 June', 'Wednesday 24 June');
  await press('APPLY FILTER');
  await page.waitForURL(/\/map/);
  await see('Tue, 23 Jun');
  // A request with the dates of the first round would give 2026-06-20 here and not match.
  await becomes(async () => {
    const { body } = await world.sent('vehicles/availability');
    const { pickup_time, return_time } = body as Record<string, string>;
    return [pickup_time, return_time];
  }, ['2026-06-23T12:00', '2026-06-24T12:00']);
});
