import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { usePdfPage, type PdfFrameProps } from './pdfPage';
import { useWebLife } from './webLife';

/** Shows a PDF document inside the app. Android's own web view can't show one, so a page draws it. */
export function PdfFrame(props: PdfFrameProps) {
  const frame = useRef<WebView>(null);
  const { html, hear } = usePdfPage(props);
  const { key, onEnd } = useWebLife(props.onFailed);
  if (!html) return null;
  return (
    <WebView
      key={key}
      {...onEnd}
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
