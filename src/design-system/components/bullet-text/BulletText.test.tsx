/*
 * Checks that a bullet row is one element to screen readers, named by its text alone.
 */
import { render, screen } from '@testing-library/react-native';

import { BulletText } from '.';

it('is read once, without its bullet, and draws both in the same type', () => {
  render(<BulletText variant="bodyLg">Bring your licence</BulletText>);
  const row = screen.getByTestId('BulletText_Container');
  expect(row).toHaveAccessibleName('Bring your licence');
  expect(row.props.accessible).toBe(true);
  // The variant must reach both texts, or the bullet would differ in size from its line.
  for (const text of ['•', 'Bring your licence']) {
    expect(screen.getByText(text)).toHaveStyle({ fontSize: 18 });
  }
});
