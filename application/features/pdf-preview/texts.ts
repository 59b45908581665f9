import { registerTexts } from '@/core/translations';

const texts = {
  PREVIEW_PDF_FILE: {
    HEADER: 'Visualizar documento',
    PDF_DOWNLOAD: 'Baixar',
    SHARE_FILE: 'Compartilhar',
    NOT_SHOWN: 'Não conseguimos mostrar o documento',
    NOT_SHOWN_DESCRIPTION: 'Ele pode ter senha. Baixe ou compartilhe para abrir em outro aplicativo.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    pdfPreview: typeof texts;
  }
}
