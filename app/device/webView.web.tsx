import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

export function WebView({ ref, source, title, onLoad, onMessage, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { origin } = 'uri' in source ? new URL(source.uri, location.href) : location;

  useImperativeHandle(ref, () => ({ postMessage: text => frame.current?.contentWindow?.postMessage(text, origin) }));

  useEffect(() => {
    const receive = (event: MessageEvent<unknown>) => {
      const fromPage = event.source === frame.current?.contentWindow && event.origin === origin;
      if (fromPage && typeof event.data === 'string') onMessage?.(event.data);
    };
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, [onMessage, origin]);

  return (
    <View style={[styles.container, style]}>
      <iframe
        ref={frame}
        title={title}
        {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
        onLoad={onLoad}
        style={look}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });

// A frame whose colour scheme differs from its page's gets an opaque background.
const look = { flex: 1, width: '100%', border: 0, colorScheme: 'normal' };
