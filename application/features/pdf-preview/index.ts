import './texts';

export { PreviewPdfFile } from './PreviewPdfFile';
