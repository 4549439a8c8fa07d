/*
 * Renders three components and checks what people read or can press: the card with the icon, a
 * branch in a list and the wallet badge. Tables give the card and the badge their inputs and the
 * expected words. The branch is pressed in several places, to find out which of them opens it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { Text } from 'react-native';

import { AddToWallet } from '@/components/AddToWallet';
import { LocationListCard } from '@/components/LocationListCard';
import { PressableCardWithRightIcon, type PressableCardWithRightIconProps } from '.';

it.each<[string, Partial<PressableCardWithRightIconProps>, string]>([
  ['a second line', { subtitle: 'Terminal 2' }, 'Heathrow|Terminal 2'],
  ['no empty line', { subtitle: '' }, 'Heathrow'],
  ['its component alone', { subtitle: 'Terminal 2', subtitleComponent: <Text>Open</Text> }, 'Heathrow|Open'],
])('a card shows %s', (_, props, lines) => {
  render(<PressableCardWithRightIcon title="Heathrow" iconProps={{ name: 'chevronRight' }} {...props} />);
  expect(
    screen
      .getAllByText(/^/)
      .map(text => text.props.children)
      .join('|'),
  ).toBe(lines);
});

it('a branch in a list opens by its button alone', async () => {
  const open = jest.fn();
  render(<LocationListCard name="Heathrow" address="Northern Road" onPress={open} />);
  // Name and address are pressed first: a handler on the whole entry would already be called here.
  await userEvent.press(screen.getByText('Heathrow'));
  await userEvent.press(screen.getByText('Northern Road'));
  expect(open).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button', { name: /Heathrow/ }));
  expect(open).toHaveBeenCalledTimes(1);
});

// Language and region count together: Spanish has two wordings, and French in Canada gets the
// English one.
it.each([
  ['es', 'ES', 'Añadir a Google Wallet'],
  ['es', 'US', 'Agregar a Google Wallet'],
  ['fr', 'FR', 'Ajouter à Google Wallet'],
  ['fr', 'CA', 'Add to Google Wallet'],
  ['en', 'CA', 'Add to Google Wallet'],
  ['de', 'DE', 'Add to Google Wallet'],
])('the wallet badge in %s_%s says "%s"', (languageCode, regionCode, label) => {
  const [locale] = getLocales();
  // `jest.mocked` changes only the type, so `getLocales` has to be a mock already. The other
  // fields of its first locale are kept.
  jest.mocked(getLocales).mockReturnValue([{ ...locale, languageCode, regionCode }]);
  render(<AddToWallet onPress={() => undefined} />);
  expect(screen.getByRole('button', { name: label })).toBeTruthy();
});
