/*
 * Checks which size the loader's box ends up with, and that the container swaps loader and
 * content.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { Loader, LoadingContainer, type LoaderProps } from '.';

// The large size asks for a width of 200, which the limit caps at 100. An own `maxWidth` of 150
// comes last in the style array, so it replaces that cap.
it.each<[LoaderProps, object]>([
  [{}, { width: 40, height: 40 }],
  [{ loaderSize: 'large' }, { width: 200, maxWidth: 100, maxHeight: 100 }],
  [
    { loaderSize: 'large', style: { maxWidth: 150 } },
    { width: 200, maxWidth: 150 },
  ],
])('takes its size from %j', (props, style) => {
  render(<Loader testID="loader" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('loader').props.style)).toMatchObject(style);
});

it('stands in for the content while that is loading', () => {
  const { rerender } = render(<LoadingContainer isLoading>{<Text>Deals</Text>}</LoadingContainer>);
  expect(screen.queryByText('Deals')).toBeNull();
  rerender(<LoadingContainer isLoading={false}>{<Text>Deals</Text>}</LoadingContainer>);
  expect(screen.getByText('Deals')).toBeTruthy();
});
