import assert from 'node:assert/strict';

import { journey } from './harness/journey';

journey(
  'whoever arrives on a Sunday evening reads which branch is open then, and starts there',
  async ({ open, press, type, see, page }) => {
    await open('/dashboard');
    await press('Enter a pick up location');
    await type('Enter a pick up location', 'northport');
    await press('Northport Late Desk');
    await see('HOURS THIS WEEK');
    assert.match(await page.locator('body').innerText(), /Sun, Jun 14\s+06:00 - 00:00/);
    await press('Select location');
    await page.waitForURL('/ldtScreen?lastPage=locationDetails');
    await see('Northport Late Desk');
  },
);
