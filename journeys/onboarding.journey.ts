/*
 * Checks how the terms of use meet a new user and one who already knows the app. The newcomer can
 * read them on the welcome page and is not told of a change afterwards. The other finds the notice
 * still there after reading, and loses it only by pressing Continue.
 */
import { knowsTheApp } from './harness/earlier-use';
import { journey } from './harness/journey';

/**
 * Both journeys set this before they open the app, so that its first page already goes by it.
 */
const newTerms = {
  'kma-terms-of-use-acknowledgement': {
    terms_enabled: true,
    terms_allowed_countries: ['GB'],
    terms_acknowledgement_updated_on: '1 May 2025',
  },
};

journey('a new user looks around, reads the terms, and is asked for consent', async traveller => {
  const { open, see, dontSee, press, page, world } = traveller;
  await world.phone({ consent: { shouldShowBanner: true } });
  await world.flags(newTerms);
  await open('/');
  await see('WELCOME!');
  // Three widths from the start is the fourth scene, which matches the name onboarding4 reported
  // below.
  await page.getByTestId('CarouselStrip').evaluate(scenes => {
    scenes.scrollLeft = scenes.clientWidth * 3;
  });
  await see('Earn points toward free rental days');
  await world.asked('webAnalytics', 'state', { name: 'welcome/onboarding4' });

  await press('Terms of Use');
  await page.frameLocator('iframe').getByText('/web/gb/terms.html', { exact: true }).waitFor();
  await press('Close');
  await press('Continue as guest');
  await press('Continue');
  await page.waitForURL(/\/dashboard/);
  await see('SIGN IN');
  // Somebody who has just begun has no older terms to compare with, so the notice would make no
  // sense here.
  await dontSee('Our Terms of Use have changed');
  // What is measured begins with the first use, not with the next start.
  await world.asked('webAnalytics', 'state', { name: 'homepage' });
});

journey('new terms are asked for until the user agrees', async traveller => {
  const { open, see, dontSee, press, page, world } = traveller;
  await knowsTheApp(traveller);
  await world.flags(newTerms);
  await open('/');
  await see('Our Terms of Use have changed');
  await press('Terms of Use');
  await page.frameLocator('iframe').getByText('/web/gb/terms.html', { exact: true }).waitFor();
  await press('Close');
  await see('Our Terms of Use have changed');
  await press('Continue', { near: 'Our Terms of Use have changed' });
  await dontSee('Our Terms of Use have changed');
  await press('SIGN IN');
  await see('Forgotten?');
  await dontSee('Our Terms of Use have changed');
});
