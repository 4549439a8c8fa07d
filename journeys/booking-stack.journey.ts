import { journey } from './harness/journey';

journey('a booking is given up only once that is confirmed', async ({ open, press, dontSee, page }) => {
  const question = 'Are you sure you want to discard this reservation?';
  await open('/calendar');
  await press('Discard');
  await page.getByText(question).waitFor();
  await press('Close');
  await dontSee(question);
  await press('Discard');
  await page.getByText('Discard', { exact: true }).last().click();
  await page.waitForURL('/dashboard');
});
