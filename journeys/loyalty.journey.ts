/*
 * Follows members and a guest through the pages of the loyalty programme. What they see depends on
 * who signs in, and for the news of a new tier also on what the phone has kept from an earlier
 * visit. `lookAtRewards` opens the rewards through the menu, as a user would, and can be repeated
 * for a second visit.
 */
import assert from 'node:assert/strict';

import { keep } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/**
 * Needs a page in front that has the menu button.
 */
async function lookAtRewards(press: Traveller['press']) {
  await press('{Drawer menu button}');
  await press('My Rewards & Benefits');
}

journey(
  'a member sees how many days are missing until Gold, and what Gold gives',
  async ({ open, press, see, dontSee, world, page }) => {
    await world.signIn('ann@example.com');
    await open('/dashboard');
    await see('Ann');
    await lookAtRewards(press);
    await see('Welcome to Kovara Plus!');
    await see('Progress to reach Gold Tier');
    await see('Days to go: 2');
    await see('Rentals to go: 3');

    await press('Silver Tier');
    // The day and month are fixed, but the year is left open after its first two digits.
    await see(/CURRENT TIER THROUGH 31\/12\/20/);
    await press('Gold');
    await see('15%');
    await press('Platinum');
    await see('20%');
    // Gold is still open beside Platinum, so this press closes it and its 15% goes out of sight.
    await press('Gold');
    await dontSee('15%');
    await press('Kovara Plus Programme details');
    await see('How points work');
    await page.goBack();
    await see('Silver Tier members get');
    // The first step back led from the details to the rewards, and this one leads on to the
    // dashboard with the points.
    await page.goBack();

    await press('12,345 Points');
    await press('Call Us');
    // Checks that the phone was asked to open the number; no call has to be made.
    await world.asked('links', 'open', { url: 'tel:0800 100 001' });
    await press('Start a Reservation');
    await page.waitForURL(/\/locationSearch\?lastPage=aboutPoints&isOneWay=false/);
  },
);

journey(
  'a member is told of a new tier until the next visit, also after opening the locked profile',
  async ({ page, open, see, press, type, dontSee, world }) => {
    // Kept before the app opens, so that it finds Silver from last time while Carl now has Gold.
    // The difference is what makes the news.
    await keep({ page }, 'loyaltyTier', 'Silver');
    await keep({ page }, 'backgroundedTimeStamp', '2025-01-01T00:00:00Z');
    await keep({ page }, 'firstTimeInRewardsAndBenefits', false);
    await world.signIn('carl@example.com');
    await open('/dashboard');
    await see('Carl');
    await press('{Drawer menu button}');
    // The locked profile asks for the password. Passing through it first must not use up the news,
    // which is checked right after.
    await press('My Profile');
    await type('Password', 'Secret123');
    await press('Continue');
    await see('Acme Ltd');
    await lookAtRewards(press);
    await see('You made Gold Tier!');
    await see('You are now getting 15% bonus points* and 2 free car upgrades');
    await press('{Drawer menu button}');
    await press('Home');
    await see('Carl');
    // The second visit greets him as usual, since the news was shown on the first.
    await lookAtRewards(press);
    await see('Welcome back Carl!');
    await dontSee('You made Gold Tier!');
  },
);

journey('a member whose points expire soon learns more', async ({ open, see, press, dontSee, world }) => {
  await world.signIn('fay@example.com');
  await open('/myRewardsAndBenefits');
  await see('30 June 2026');
  await press('Learn More');
  await see('Use them in time');
  // Closing has to take the text away, not just leave it behind the page.
  await press('Close');
  await dontSee('Use them in time');
});

journey(
  'a guest reads the terms of the programme once there is a network',
  { expectedErrors: /network|ERR_|Failed to load/i },
  async ({ open, see, press, world, page }) => {
    await open('/kovaraPlusProgramDetails');
    await see('How points work');
    await world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await press('Terms and Conditions');
    await see('Check your internet connection');
    await press('OK');
    // Without a network the press must leave the guest on the same page, where the second try
    // below begins.
    assert.match(page.url(), /kovaraPlusProgramDetails/);
    await world.phone({ network: { isConnected: true, isInternetReachable: true } });
    await press('Terms and Conditions');
    await page.waitForURL(/option=kPlusTermsAndConditions/);
  },
);
