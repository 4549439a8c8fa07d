/*
 * Checks that the app's mode and the kit's theme agree, and that colours and sheets do not depend
 * on the mode. One hook reads both contexts in the same render, with or without a wrapper around
 * it.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Appearance } from 'react-native';
import { useTheme } from 'react-native-paper';

import { KitTheme, ThemeProvider, useAppTheme } from '.';
import { darkTheme, lightTheme } from './themes';

const readTheme = (wrapper?: (props: { children: ReactNode }) => ReactNode) =>
  renderHook(() => ({ app: useAppTheme(), kit: useTheme() }), { wrapper });

it.each([
  ['dark', darkTheme],
  ['light', lightTheme],
] as const)('keeps the mode that the phone had at the start: %s', (scheme, theme) => {
  const getColorScheme = jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(scheme);
  const { result, rerender } = readTheme(({ children }) => (
    <ThemeProvider>
      <KitTheme>{children}</KitTheme>
    </ThemeProvider>
  ));
  // The phone changes its mode after the first render; a provider that asked again on the rerender
  // would flip, and the checks below would fail.
  getColorScheme.mockReturnValue(scheme === 'dark' ? 'light' : 'dark');
  rerender({});

  const { app, kit } = result.current;
  expect(app.isDarkMode).toBe(scheme === 'dark');
  expect(kit).toBe(theme);
});

it('draws with the same colours and sheets in both modes, and outside the provider', () => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  const inside = readTheme(ThemeProvider).result.current.app;
  // Without a wrapper, the hook gets the context's default value.
  const outside = readTheme().result.current.app;

  expect(inside.colors).toBe(outside.colors);
  expect(inside.component).toBe(outside.component);
});
