import { useEffect } from 'react';

import { later } from '@/design-system';
import { carried, goBack } from '@/navigation/moves';

import type { PdfPreviewProps } from './PdfPreview';

export const PdfPreview = later(() => import('./PdfPreview'), 'PdfPreview');

/** A document that `goTo` carries to a route of this screen: `goTo(route, screen, undefined, { document })`. */
export function PreviewPdfFile({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const preview = carried<PdfPreviewProps>(params);
  useEffect(() => {
    if (!preview) goBack(); // gone after a reload
  }, [preview]);
  return preview ? <PdfPreview key={params?.carried} {...preview} /> : null;
}
