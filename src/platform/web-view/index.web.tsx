import { Asset } from 'expo-asset';
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { browseFrame } from './frame-browser';
import type { WebViewHandle, WebViewProps } from './types';

export type { NavigationState, WebViewHandle, WebViewProps } from './types';

/** A phone lays pages out this wide and fits them to the view, unless they say that they suit a phone. */
const DESKTOP_WIDTH = 980;

/** Where HTML finds the app's font on the phone, and where it is here. */
const phoneFont = 'file:///android_asset/fonts/SourceSansPro-Regular.otf';
const font = Asset.fromModule(require('../../../assets/fonts/SourceSansPro-Regular.otf') as number).uri;

export function WebView(props: WebViewProps) {
  const [start, setStart] = useState(0);
  const source = 'uri' in props.source ? props.source.uri : props.source.html;
  return <Frame key={`${start} ${source}`} {...props} restart={() => setStart(start + 1)} />;
}

function Frame({ source, style, testID, ref, restart, ...props }: WebViewProps & { restart: () => void }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const browser = useRef<WebViewHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [width, setWidth] = useState(window.innerWidth);
  const [isForDesktops, setIsForDesktops] = useState('html' in source);
  const scale = isForDesktops ? width / DESKTOP_WIDTH : 1;

  const owner = useEffectEvent(() => ({ ...props, restart }));

  // At once: a page that fails has ended before a slow browser runs other effects, and nobody would hear of it.
  useLayoutEffect(() => {
    if (!frame.current) return;
    browser.current = browseFrame(frame.current, {
      shouldLoad: url => owner().shouldLoad?.(url) ?? true,
      onStart: state => {
        owner().onLoadStart?.();
        owner().onNavigationStateChange?.(state);
      },
      onEnd: state => {
        setHasLoaded(true);
        const page = frame.current?.contentDocument;
        setIsForDesktops(!!page && !page.querySelector('meta[name=viewport]'));
        owner().onLoad?.();
        owner().onLoadEnd?.();
        owner().onNavigationStateChange?.(state);
      },
      onError: () => owner().onError?.(),
      onMessage: data => owner().onMessage?.(data),
      restart: () => owner().restart(),
    });
  }, []);

  useImperativeHandle(ref, () => ({
    goBack: () => browser.current?.goBack(),
    stopLoading: () => browser.current?.stopLoading(),
    injectJavaScript: script => browser.current?.injectJavaScript(script),
  }));

  return (
    <View style={[styles.view, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <iframe
        ref={frame}
        {...('uri' in source ? { src: source.uri } : { srcDoc: source.html.replaceAll(phoneFont, font) })}
        sandbox={'uri' in source ? undefined : 'allow-same-origin'}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={{
          flexShrink: 0,
          width: `${100 / scale}%`,
          height: `${100 / scale}%`,
          border: 0,
          transform: `scale(${scale})`,
          transformOrigin: '0 0',
        }}
        data-testid={testID}
      />
      {props.startInLoadingState && !hasLoaded && <ActivityIndicator style={styles.indicator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As on the phone, a height counts where the view has no room to fill. With `flex: 1` the browser would ignore it.
  view: { flexGrow: 1, flexShrink: 1, backgroundColor: '#ffffff' },
  indicator: { ...StyleSheet.absoluteFill },
});
