/*
 * Renders the wallet badge under different device locales and looks it up by its spoken label,
 * covering both the translated badges and the English fallback.
 */
import { render, screen } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';

import { AddToWallet } from './AddToWallet';

it.each([
  ['es', 'ES', 'Añadir a Google Wallet'],
  ['es', 'US', 'Agregar a Google Wallet'],
  ['fr', 'FR', 'Ajouter à Google Wallet'],
  ['fr', 'CA', 'Add to Google Wallet'],
  ['en', 'CA', 'Add to Google Wallet'],
  ['de', 'DE', 'Add to Google Wallet'],
])('the wallet badge in %s_%s says "%s"', (languageCode, regionCode, label) => {
  // Only the two codes are replaced, the other locale fields being kept. This has to happen before
  // rendering, when the badge is chosen.
  const [locale] = getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, languageCode, regionCode }]);
  render(<AddToWallet onPress={() => undefined} />);
  expect(screen.getByRole('button', { name: label })).toBeTruthy();
});
