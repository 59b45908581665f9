import { registerTexts } from '@/core/translations';

const texts = {
  REPORT_BUG: {
    TELL_MUCH_DETAIL: 'conte com detalhes o que aconteceu',
    DESCRIBE_ERROR: 'Descreva o erro',
    THANKS_REPORTING_BUG: 'Agradecemos por nos avisar. Sua mensagem ajuda a melhorar o aplicativo.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'bug-report': typeof texts;
  }
}
