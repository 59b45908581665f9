import { registerTexts } from '@/core/translations';

const texts = {
  PREVIEW_PDF_FILE: {
    HEADER: 'Visualizar documento',
    PDF_DOWNLOAD: 'Baixar',
    SHARE_FILE: 'Compartilhar',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    pdfPreview: typeof texts;
  }
}
