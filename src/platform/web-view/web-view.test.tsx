/*
 * Makes the phone's web view fail three times by hand and counts what has reached `onError` so
 * far, so the steps depend on their order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle, type Ref } from 'react';
import { View } from 'react-native';

import { WebView, type WebViewHandle } from '.';

function MockPhoneWebView({ ref, ...props }: { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ stopLoading: () => {} }));
  return <View {...props} />;
}
// Jest lifts this above the imports, so the component's name must begin with `mock`, in any case.
jest.mock('react-native-webview', () => ({ __esModule: true, default: MockPhoneWebView }));

test('a page that does not come is told, unless its load was stopped, and never by the view itself', () => {
  const onError = jest.fn();
  const view = createRef<WebViewHandle>();
  const uri = 'https://www.kovara.example/en/terms.html';
  render(<WebView ref={view} testID="view" source={{ uri }} onError={onError} />);
  const fail = () => {
    const event = { preventDefault: jest.fn() };
    fireEvent(screen.getByTestId('view'), 'error', event);
    expect(event.preventDefault).toHaveBeenCalled();
    return onError.mock.calls.length;
  };

  expect(fail()).toBe(1);
  view.current?.stopLoading();
  // Still 1: the stop holds errors back until a load starts, so the failure after `loadStart`
  // makes 2.
  expect(fail()).toBe(1);
  fireEvent(screen.getByTestId('view'), 'loadStart');
  expect(fail()).toBe(2);
});
