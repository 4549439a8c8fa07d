/*
 * Checks the geometry of the arrow, which is made of two triangles laid over each other so that
 * the outer one shows as a border. A helper reduces each to colour, size and place, and the table
 * compares both at once.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';

import { ArrowView, type ArrowViewProps } from '.';

/** Sizes and places of the outer and the inner triangle. */
function triangles(props: Partial<ArrowViewProps>) {
  render(<ArrowView testID="arrow" borderColor="green" backgroundColor="white" {...props} />);
  // Without content the box holds just the triangles, the outer one first, since the later one is
  // drawn on top.
  return screen.getByTestId('arrow').children.map(child => {
    if (typeof child === 'string') throw new Error('A text, not a triangle.');
    const style: ViewStyle = StyleSheet.flatten(child.props.style);
    return [style.borderTopColor, style.borderTopWidth, style.left, style.top, style.bottom];
  });
}

// With size 12 the inner triangle is 12 - 2 = 10. An innerBorderWidth of 3 is taken from the
// default 10 instead, which gives 7. At 75 percent the inner one stands half a percent further, at
// 75.5.
it.each<[Partial<ArrowViewProps>, unknown]>([
  [
    {},
    [
      ['green', 10, undefined, undefined, -9],
      ['white', 8, undefined, undefined, -9],
    ],
  ],
  [
    { arrowUp: true, translatePercent: 75 },
    [
      ['green', 10, '75%', -9, undefined],
      ['white', 8, '75.5%', -9, undefined],
    ],
  ],
  [
    { size: 12 },
    [
      ['green', 12, undefined, undefined, -9],
      ['white', 10, undefined, undefined, -9],
    ],
  ],
  [
    { size: 12, innerBorderWidth: 3 },
    [
      ['green', 12, undefined, undefined, -9],
      ['white', 7, undefined, undefined, -9],
    ],
  ],
])('draws its arrow by %j', (props, expected) => {
  expect(triangles(props)).toEqual(expected);
});
