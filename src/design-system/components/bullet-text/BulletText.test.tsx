import { render, screen } from '@testing-library/react-native';

import { BulletText } from '.';

it('is read once, without its bullet, and draws both in the same type', () => {
  render(<BulletText variant="bodyLg">Bring your licence</BulletText>);
  const row = screen.getByRole('text', { name: 'Bring your licence' });
  expect(row).toBe(screen.getByTestId('BulletText_Container'));
  for (const text of ['•', 'Bring your licence']) {
    expect(screen.getByText(text)).toHaveStyle({ fontSize: 18 });
  }
});
