import './texts';

export type { PdfPreviewProps } from './PdfPreview';
export { PdfPreview, PreviewPdfFile } from './PreviewPdfFile';
