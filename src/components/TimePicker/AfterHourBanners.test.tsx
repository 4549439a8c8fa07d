/*
 * Checks that the banner sets the policy link into its translated text and that a press reaches
 * the handler once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { i18n, translationsCache } from '@/localization';
import { AfterHourAvailableBanner, AfterHourBannerTestIDs } from './AfterHourBanners';

// The link takes the placeholder's place; without a placeholder it goes to the end.
it.each([
  ['Read our #{policy} first.', 'Read our [policy] first.'],
  ['#{policy} tells how.', '[policy] tells how.'],
  ['Read this: ', 'Read this: [policy]'],
])('puts the link into "%s"', (text, expected) => {
  // Each case installs another text under the same key.
  translationsCache.clear();
  i18n.install('en_GB', {
    after_hours_return_eligible_description: text,
    after_hours_return_policy: '[policy]',
  });
  const onPress = jest.fn();
  render(<AfterHourAvailableBanner onPress={onPress} />);
  expect(screen.getByText(expected)).toBeTruthy();
  fireEvent.press(screen.getByTestId(AfterHourBannerTestIDs.afterHourBannerReturnInstruction));
  expect(onPress).toHaveBeenCalledTimes(1);
});
