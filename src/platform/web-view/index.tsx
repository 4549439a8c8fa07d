import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import PhoneWebView from 'react-native-webview';
import type { WebViewProps } from './types';

export type { NavigationState, WebViewHandle, WebViewProps } from './types';

/** Older phones draw some pages wrongly in a layer of the graphics chip. */
const HARDWARE_LAYER_SINCE = 31;

export function WebView({
  source,
  shouldLoad = () => true,
  supportMultipleWindows = true,
  onNavigationStateChange,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onError,
  onGone,
  onMessage,
  ref,
  ...props
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const isPage = 'uri' in source;
  const isStopped = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    stopLoading: () => {
      isStopped.current = true;
      view.current?.stopLoading();
    },
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));

  return (
    <PhoneWebView
      {...props}
      ref={view}
      source={isPage ? source : { ...source, baseUrl: '' }}
      javaScriptEnabled={isPage}
      // Every address comes to `shouldLoad`; the view itself hands none to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => shouldLoad(url)}
      // A new window would let a frame of a page take the whole view, unless it comes as an event. Without scripts
      // there is no such danger, and no other way to go to its address.
      setSupportMultipleWindows={isPage && supportMultipleWindows}
      onOpenWindow={({ nativeEvent }) =>
        view.current?.injectJavaScript(`window.location.assign(${JSON.stringify(nativeEvent.targetUrl)});`)
      }
      onNavigationStateChange={({ url, loading, canGoBack }) =>
        onNavigationStateChange?.({ url, loading, canGoBack })
      }
      onLoadStart={() => {
        isStopped.current = false;
        onLoadStart?.();
      }}
      onLoad={() => onLoad?.()}
      onLoadEnd={() => onLoadEnd?.()}
      onError={event => {
        // The view would show a page of its own, in English.
        event.preventDefault();
        if (!isStopped.current) onError?.();
      }}
      onRenderProcessGone={() => onGone?.()}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      androidLayerType={Number(Platform.Version) >= HARDWARE_LAYER_SINCE ? 'hardware' : 'software'}
    />
  );
}
