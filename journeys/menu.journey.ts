/*
 * Walks a member through the drawer to the profile, out of a sign-out by Cancel, back home, and
 * then through a real sign-out that reaches the server.
 */
import { journey } from './harness/journey';

journey(
  'a member looks around in the menu and signs out',
  async ({ open, press, see, dontSee, world, page }) => {
    await open('/dashboard');
    await world.signIn('alice@example.com');
    await open('/dashboard');
    await see('Alice');

    await press('{Drawer menu button}');
    await press('My Profile');
    await page.waitForURL('**/profileScreen');
    await dontSee('Home');
    await press('Sign Out');
    await press('Cancel');
    await press('{Drawer menu button}');
    await press('Home');
    await see('Alice');

    await press('{Drawer menu button}');
    await press('Sign Out');
    await see('Are you sure you want to sign out of your Kovara Plus account?');
    // The drawer has to be gone first, since its own entry has the same label as the button of the
    // question.
    await dontSee('Home');
    await press('Sign Out');
    await world.sent('profile/logout');
    await see(/sign in/i);
  },
);
