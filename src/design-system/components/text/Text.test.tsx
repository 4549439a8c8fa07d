/*
 * Draws a text through one helper and compares its flattened style and its native props with what
 * the inputs ask for.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text, type TextProps } from '.';

const draw = (props: TextProps) => {
  render(<Text {...props}>Return</Text>);
  const text = screen.getByText('Return');
  return { text: text.props, style: StyleSheet.flatten(text.props.style) };
};

it('is a near-black body text', () => {
  const { style, text } = draw({});
  expect(style).toMatchObject({ fontSize: 16, fontWeight: 'normal', color: '#181918' });
  expect(text).toMatchObject({ accessibilityRole: 'text', testID: 'Text' });
  expect(text.numberOfLines).toBeUndefined();
});

// Later entries of the style array win, so `flexStyle` loses its red and its 99 to the colour and
// the variant, but keeps the margin of 3, which nothing after it sets. Its alignment holds only
// while `textAlign` is absent.
it.each<[TextProps, object]>([
  [{ variant: 'bodyLink' }, { textDecorationLine: 'none' }],
  [{ variant: 'bodyLink', textDecorationLine: 'underline' }, { textDecorationLine: 'underline' }],
  [{ variant: 'body', fontWeight: 'bold' }, { fontWeight: 'bold' }],
  [{ variant: 'bodyBold' }, { fontWeight: 'bold' }],
  [
    { flexStyle: { color: 'red', fontSize: 99, textAlign: 'right', margin: 3 }, textAlign: 'center' },
    { color: '#181918', fontSize: 16, textAlign: 'center', margin: 3 },
  ],
  [{ flexStyle: { textAlign: 'right', opacity: 0.5 } }, { textAlign: 'right', opacity: 0.5 }],
])('draws %j as %j', (props, style) => {
  expect(draw(props).style).toMatchObject(style);
});

// The remaining props are spread last, so `numberOfLines` 2 replaces the 4 that `maxLines` had
// set.
it("lets the caller's settings for the native text win", () => {
  expect(draw({ maxLines: 4, numberOfLines: 2, accessibilityRole: 'header' }).text).toMatchObject({
    numberOfLines: 2,
    accessibilityRole: 'header',
  });
});
