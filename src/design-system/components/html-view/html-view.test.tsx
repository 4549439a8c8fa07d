import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebViewCssStyles } from '@/foundation/constants';
import { addStyleForKWebView, KWebView } from '.';

const mockOpen = jest.fn();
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
  expect(mockOpen).toHaveBeenCalledTimes(1);
});

it('styles a fragment', () => {
  expect(addStyleForKWebView('<b>Hi</b>', 'font: "A"', 'p')).toBe('<p style="font: "A""><b>Hi</b></p>');
});

it('keeps the lines of native text together when its element has a style sheet for pages', () => {
  const details = addStyleForKWebView('<p>Glass and tyres</p>', WebViewCssStyles.extraInfo, 'body');
  render(<KWebView source={{ html: details }} contentWidth={400} />);
  expect(screen.getByText('Glass and tyres')).not.toHaveStyle({ lineHeight: 48 });
});
