import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { usePdfPage, type PdfFrameProps } from './pdfPage';

/** A PDF document inside the app. */
export function PdfFrame(props: PdfFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { html, hear } = usePdfPage(props);

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      const page = frame.current?.contentWindow;
      if (page && source === page) hear(data, () => page.postMessage(props.base64, '*'));
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  return (
    <View style={props.style}>
      {html && (
        <iframe
          ref={frame}
          srcDoc={html}
          title={props.title}
          sandbox="allow-scripts"
          style={{ border: 0, width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}
