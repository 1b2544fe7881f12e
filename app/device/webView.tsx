import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { openInSystem } from './links';
import type { WebViewProps } from './types';

/** For a link to a new window: an iPhone would show that page in place of the present one, with no way back. */
function openOutside(url: string) {
  if (/^https?:/i.test(url)) openInSystem(url).catch(() => {});
}

/** A page hears `postMessage` as a "message" event: on Android at `document`, elsewhere at `window`. */
export function WebView({ ref, title, onMessage, onEnded, style, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: text => view.current?.postMessage(text) }));

  return (
    <NativeWebView
      {...props}
      ref={view}
      accessibilityLabel={title}
      allowsInlineMediaPlayback
      androidLayerType="hardware"
      onMessage={event => onMessage?.(event.nativeEvent.data)}
      onOpenWindow={event => openOutside(event.nativeEvent.targetUrl)}
      onRenderProcessGone={onEnded ?? props.onError}
      onContentProcessDidTerminate={onEnded ?? props.onError}
      containerStyle={style}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
