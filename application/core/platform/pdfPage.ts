import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfFrameProps {
  /** The document's bytes in Base64. */
  base64: string;
  /** What the document is, for screen readers. */
  title: string;
  onShown: () => void;
  /** Called if the document can't be read. */
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Loads the web page that draws PDF documents. It is large, so it is loaded only when there is a document to show. */
export function usePdfPage({ onShown, onFailed }: PdfFrameProps) {
  const [html, setHtml] = useState<string>();
  const fail = useEffectEvent(() => onFailed());
  useEffect(() => {
    import('@/assets/pdf-page/pdfPage.json').then((page) => setHtml(page.html), fail);
  }, []);

  /** Handles the messages of the page. The page gets the document once it is ready. */
  const hear = (message: unknown, giveDocument: () => void) => {
    if (message === 'ready') giveDocument();
    if (message === 'shown') onShown();
    if (message === 'failed') onFailed();
  };
  return { html, hear };
}
