/*
 * Checks the accordion from the outside: whether its content is drawn, and what its row tells
 * screen readers. The helpers render one section and press it, and the cases mix presses with
 * changes by the owner.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { Accordion, type AccordionProps } from '.';

const section = (props: Partial<AccordionProps>) => (
  <Accordion title="Taxes" {...props}>
    <Text>VAT</Text>
  </Accordion>
);
const isOpen = () => screen.queryByText('VAT') !== null;
/**
 * Asking for the expanded state as well makes each press also check that the row announces what is
 * drawn.
 */
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Taxes', expanded: isOpen() }));

it('opens and closes by a press, and whenever its owner changes its mind', () => {
  const { rerender } = render(section({ expanded: true }));
  const seen = [isOpen()];
  press();
  seen.push(isOpen());
  // The first true repeats the owner's last value, so the section stays closed after the press.
  // False then changes that value, and the next true opens it.
  for (const expanded of [true, false, true]) {
    rerender(section({ expanded }));
    seen.push(isOpen());
  }
  press();
  // The press has already closed the section; the owner's change to false must set that state, not
  // toggle it open again.
  rerender(section({ expanded: false }));
  expect([...seen, isOpen()]).toEqual([true, false, false, false, true, false]);
});

it('agrees with an owner that keeps the state too', () => {
  function Owner() {
    const [expanded, setExpanded] = useState(false);
    // The owner's update and the section's own both aim at the same state in one press. If the
    // owner's change toggled instead of setting, the two would cancel out.
    return section({ expanded, useLayoutAnimation: true, onPress: () => setExpanded(!expanded) });
  }
  render(<Owner />);
  const seen = [1, 2, 3].map(() => {
    press();
    return isOpen();
  });
  expect(seen).toEqual([true, false, true]);
});

// Without a variant the section behaves as "price". The base variant leaves the price out of both
// the row and the label.
it.each<[Partial<AccordionProps>, string, boolean]>([
  [{}, 'Taxes, £12.40', true],
  [{ variant: 'price' }, 'Taxes, £12.40', true],
  [{ variant: 'base' }, 'Taxes', false],
])('with %j reads "%s" and shows the price: %s', (props, name, hasPrice) => {
  render(section({ ...props, price: '£12.40' }));
  expect(screen.getByRole('button', { name })).toBeTruthy();
  expect(screen.queryByText('£12.40') !== null).toBe(hasPrice);
});
