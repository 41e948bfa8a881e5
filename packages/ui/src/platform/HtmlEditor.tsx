import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { WebView } from 'react-native-webview';
import { editorPage, type HtmlEditorHandle, type HtmlEditorProps } from './editorPage';

const source = { html: editorPage };

/** Links in a text must not lead the editor away from its own page. */
const isOwnPage = ({ url }: { url: string }) => /^(about|data):/.test(url);

export function HtmlEditor({
  ref,
  height,
  onEvent,
}: HtmlEditorProps & { ref?: Ref<HtmlEditorHandle> }) {
  const window = useWindowDimensions();
  const webView = useRef<WebView<object>>(null);
  useImperativeHandle(
    ref,
    () => ({
      send: (command) =>
        webView.current?.injectJavaScript(`receive(${JSON.stringify(command)}); true;`),
    }),
    [],
  );
  return (
    <WebView<object>
      ref={webView}
      source={source}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isOwnPage}
      onMessage={({ nativeEvent }) => onEvent(JSON.parse(nativeEvent.data))}
      // A layer drawn by software can't be higher than the window: Android would leave it out.
      androidLayerType={height < window.height ? 'software' : 'none'}
      keyboardDisplayRequiresUserAction={false}
      hideKeyboardAccessoryView
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      style={[styles.view, { height }]}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 0, backgroundColor: 'transparent' } });
