import './texts';

import { later } from '@/design-system';

export type { PdfPreviewProps } from './PdfPreview';

export const PdfPreview = later(() => import('./PdfPreview'), 'PdfPreview');
