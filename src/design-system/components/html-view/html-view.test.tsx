/*
 * Checks that server HTML shows only its text, and which links get through. Opened addresses are
 * caught by a mocked openUrl, refused ones by a spy on Alert.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { addStyleForKWebView, KWebView } from '.';

const mockOpen = jest.fn();
// Jest lifts this call above the imports and lets the factory use only outer names that start with
// "mock". The arrow function reads mockOpen at the press, when it has long been set.
jest.mock('@/foundation/links', () => ({ openUrl: (url: string) => mockOpen(url) }));

const html = `<p>Read <a href="https://kovara.example/terms">our terms</a></p>
  <script>steal()</script><style>p { color: red }</style>`;

it('shows the text alone, and opens links outside unless the caller takes them', () => {
  const take = jest.fn();
  render(<KWebView source={{ html }} contentWidth={400} />);
  expect(screen.root).toHaveTextContent('Read our terms');
  fireEvent.press(screen.getByText('our terms'));
  expect(mockOpen).toHaveBeenCalledWith('https://kovara.example/terms');

  screen.unmount();
  render(<KWebView source={{ html }} contentWidth={400} renderersProps={{ a: { onPress: take } }} />);
  fireEvent.press(screen.getByText('our terms'));
  expect(take.mock.calls[0]?.[1]).toBe('https://kovara.example/terms');
  // Still the one call from the first half: a taken link isn't opened as well.
  expect(mockOpen).toHaveBeenCalledTimes(1);
});

// The scheme counts in any case, but only at the start: "https:" later in an address doesn't help
// it. A relative path is refused too.
it.each([
  ['http://kovara.example/', true],
  ['MAILTO:help@kovara.example', true],
  ['tel:+44201', true],
  ['intent://pay#Intent;end', false],
  ['javascript:steal()', false],
  ['kovara://signIn', false],
  ['geo:0,0?q=https:', false],
  ['/terms', false],
])('opens %s: %p, also when the caller takes its links', (address, isOpened) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const source = { html: `<a href="${address}">Go</a>` };
  const take = jest.fn();
  mockOpen.mockClear();
  // Each address is pressed twice, without and with a taker. An allowed one is opened once and
  // taken once; a refused one alerts both times and never reaches the taker.
  for (const renderersProps of [undefined, { a: { onPress: take } }]) {
    render(<KWebView source={source} contentWidth={400} renderersProps={renderersProps} />);
    fireEvent.press(screen.getByText('Go'));
    screen.unmount();
  }
  const times = isOpened ? 1 : 0;
  expect(mockOpen).toHaveBeenCalledTimes(times);
  expect(take).toHaveBeenCalledTimes(times);
  expect(alert).toHaveBeenCalledTimes(isOpened ? 0 : 2);
  alert.mockRestore();
});

it('styles a fragment', () => {
  expect(addStyleForKWebView('<b>Hi</b>', 'font: "A"', 'p')).toBe('<p style="font: "A""><b>Hi</b></p>');
});
