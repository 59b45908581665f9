import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { usePdfPage, type PdfFrameProps } from './pdfPage';

/** A PDF document inside the app. A phone's own web view shows none on Android. */
export function PdfFrame(props: PdfFrameProps) {
  const frame = useRef<WebView>(null);
  const { html, hear } = usePdfPage(props);
  if (!html) return null;
  return (
    <WebView
      ref={frame}
      source={{ html }}
      accessibilityLabel={props.title}
      onMessage={({ nativeEvent }) =>
        hear(nativeEvent.data, () => frame.current?.injectJavaScript(`show(${JSON.stringify(props.base64)}); true;`))
      }
      onError={props.onFailed}
      style={props.style}
    />
  );
}
