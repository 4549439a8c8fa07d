import assert from 'node:assert/strict';

import { journey } from './harness/journey';

journey('the app starts with its brand', async ({ open, see, page }) => {
  await open('/');
  await see('Kovara');
  await see('8.1.0');
  assert.equal(await page.title(), 'Kovara');
});

journey('a member is signed in, and the log tells it', async ({ open, see, world }) => {
  await open('/');
  await see('Kovara');
  await world.call('POST', 'profile/login', {
    username: 'alice@example.com',
    password: 'Secret123',
    remember_credentials: false,
  });
  const { answer } = await world.sent('profile/login');
  assert.equal(answer, 'ok');
});
