/*
 * Checks where the arrow stands for mixes of the two position props, once a layout event has told
 * the banner its width.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { AlertBanner, alertBannerTestIds, type AlertBannerProps } from './AlertBanner';

// The middle is 200 / 2 - 8 = 92, as 8 is half the arrow's width. A left position of 0 counts as
// none, so one from the right wins over it.
it.each<[AlertBannerProps, { left?: number; right?: number }]>([
  [{}, { left: 92 }],
  [{ arrowLeftPosition: 0 }, { left: 92 }],
  [{ arrowRightPosition: 24 }, { right: 24 }],
  [{ arrowLeftPosition: 0, arrowRightPosition: 24 }, { right: 24 }],
  [{ arrowLeftPosition: 10 }, { left: 10 }],
])('with %j the arrow of a banner 200 wide stands at %j', (props, place) => {
  render(<AlertBanner {...props} />);
  fireEvent(screen.getByTestId(alertBannerTestIds.alertBannerContainer), 'layout', {
    nativeEvent: { layout: { width: 200 } },
  });
  const { left, right } = StyleSheet.flatten(
    screen.getByTestId(alertBannerTestIds.alertBannerArrow).props.style,
  );
  expect({ left, right }).toEqual(place);
});
