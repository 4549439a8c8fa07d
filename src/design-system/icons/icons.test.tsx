/*
 * Renders the icon set through the `Icon` component and checks what reaches the drawing: size,
 * label and the props left out.
 */
import { render, screen } from '@testing-library/react-native';

import { Icon, icons, type IconName } from '.';

it('draws every icon at the size asked for', () => {
  const names = Object.keys(icons) as IconName[];
  render(
    <>
      {names.map(name => (
        <Icon key={name} name={name} size={30} testID={name} />
      ))}
    </>,
  );
  // `bbWidth` is the prop in which react-native-svg hands the width to its native view. Pairing it
  // with the name shows which icon ignores the size.
  const sizes = names.map(name => [name, screen.getByTestId(name).props.bbWidth]);
  expect(sizes).toEqual(names.map(name => [name, 30]));
});

// One general icon and one drawn here, as the two kinds treat labels differently by default.
it.each(['car', 'klogo'] as const)('lets screen readers tell the label of %s', name => {
  render(<Icon name={name} accessibilityLabel="Car" />);
  expect(screen.getByLabelText('Car')).toBeVisible();
});

it('leaves the id of a modal that it opens out of the drawing', () => {
  render(<Icon name="car" testID="icon" modalId="signOut" />);
  expect(screen.getByTestId('icon').props).not.toHaveProperty('modalId');
});
