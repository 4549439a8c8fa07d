import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { browseFrame } from './frame-browser';
import type { WebViewHandle, WebViewProps } from './types';

export type { NavigationState, WebViewHandle, WebViewProps } from './types';

export function WebView(props: WebViewProps) {
  const [start, setStart] = useState(0);
  const source = 'uri' in props.source ? props.source.uri : props.source.html;
  return <Frame key={`${start} ${source}`} {...props} restart={() => setStart(start + 1)} />;
}

function Frame({ source, style, testID, ref, restart, ...props }: WebViewProps & { restart: () => void }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const browser = useRef<WebViewHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  const owner = useEffectEvent(() => ({ ...props, restart }));

  useEffect(() => {
    if (!frame.current) return;
    browser.current = browseFrame(frame.current, {
      shouldLoad: url => owner().shouldLoad?.(url) ?? true,
      onStart: state => {
        owner().onLoadStart?.();
        owner().onNavigationStateChange?.(state);
      },
      onEnd: state => {
        setHasLoaded(true);
        owner().onLoad?.();
        owner().onLoadEnd?.();
        owner().onNavigationStateChange?.(state);
      },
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
    <View style={[styles.view, style]}>
      <iframe
        ref={frame}
        {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
        sandbox={'uri' in source ? undefined : 'allow-same-origin'}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={{ width: '100%', height: '100%', border: 0 }}
        data-testid={testID}
      />
      {props.startInLoadingState && !hasLoaded && <ActivityIndicator style={styles.indicator} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: '#ffffff' },
  indicator: { ...StyleSheet.absoluteFill },
});
