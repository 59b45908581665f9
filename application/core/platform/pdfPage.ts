import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfFrameProps {
  /** The document's bytes in Base64. */
  base64: string;
  /** What the document is, for screen readers. */
  title: string;
  onShown: () => void;
  /** Called when the document cannot be read. */
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The web page that draws PDF documents, which is large and only fetched when one is to be shown. */
export function usePdfPage({ onShown, onFailed }: PdfFrameProps) {
  const [html, setHtml] = useState<string>();
  const fail = useEffectEvent(() => onFailed());
  useEffect(() => {
    import('@/assets/pdf-page/pdfPage.json').then((page) => setHtml(page.html), fail);
  }, []);

  /** Hears what the page says; it is given the document once it is ready. */
  const hear = (message: unknown, giveDocument: () => void) => {
    if (message === 'ready') giveDocument();
    if (message === 'shown') onShown();
    if (message === 'failed') onFailed();
  };
  return { html, hear };
}
