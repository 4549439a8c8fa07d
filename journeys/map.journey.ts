import { journey, type Traveller } from './harness/journey';

const branchOf = ({ page }: Traveller, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Presses the pin of a branch, then the card that shows it below the map. */
async function choose(traveller: Traveller, branch: string): Promise<void> {
  await branchOf(traveller, branch).click();
  await branchOf(traveller, branch).nth(1).click();
}

journey('a pin on the map around the user leads to a booking', async traveller => {
  const { open, press, page } = traveller;
  await open('/dashboard');
  await press('Use Your Location');
  await choose(traveller, 'Northport Station');
  await page.waitForURL(/ldtScreen/);
});

journey(
  'without the phone’s position, the map of a country does the same, also after a refusal',
  { expectedErrors: /Try later/ },
  async traveller => {
    const { open, press, see, page, world } = traveller;
    await world.phone({ position: { fails: true } });
    await open('/map?title=Great Britain&type=cityOrCountry&countryCode=GB');
    const refusal = { code: 'X', message: 'Try later.', priority: 'ERROR' } as const;
    await world.plan({ method: 'GET', path: 'location/1003', messages: [refusal] });
    await choose(traveller, 'Northport Station');
    await see('Try later.');
    await press('OK');
    await branchOf(traveller, 'Northport Station').nth(1).click();
    await page.waitForURL(/ldtScreen/);
  },
);
