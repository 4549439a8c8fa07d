/*
 * Checks how size, emphasis and colours reach the two texts of a row, and that an empty
 * description adds none.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { MenuItem } from '.';

it('keeps a colour of its own to the title, and follows size and emphasis in both texts', () => {
  render(<MenuItem title="Deals" description="New" itemSize="small" highlight onColor textColor="red" />);
  const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
  // "small" with `highlight` picks "bodySmBold", which is expected to come out as 14 and bold.
  const type = { fontSize: 14, fontWeight: 'bold' };
  expect(styleOf('Deals')).toMatchObject({ ...type, color: 'red' });
  expect(styleOf('New')).toMatchObject({ ...type, color: '#FFFFFF' });
});

it('shows no description where there is none', () => {
  render(<MenuItem title="Deals" description="" leadingIconName="priceTag" />);
  expect(screen.queryByTestId('Description')).toBeNull();
});
