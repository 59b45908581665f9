import { later, useOwnRecord } from '@/design-system';

import type { PdfPreviewProps } from './PdfPreview';

export const PdfPreview = later(() => import('./PdfPreview'), 'PdfPreview');

/** A document that `goTo` carries to a route of this screen: `goTo(route, screen, undefined, { document })`. */
export function PreviewPdfFile({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const preview = useOwnRecord<PdfPreviewProps>(params);
  return preview ? <PdfPreview key={params?.carried} {...preview} /> : null;
}
