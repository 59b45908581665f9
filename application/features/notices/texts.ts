/*
 * Holds the Portuguese wording for the notices and hands it to the shared translations as soon as
 * the module loads. The same object also gives the dictionary its type, so wording and typed keys
 * change together.
 */
import { registerTexts } from '@/core/translations';

/**
 * The names in double braces are filled in by name. The notices controller counts from one, so the
 * first of three would read “Comunicado 1 de 3”.
 */
const texts = {
  NOTICES: {
    TITLE: {
      SINGLE: 'Comunicado importante',
      MULTIPLE: 'Comunicado {{current}} de {{total}}',
    },
    SUBTITLE: 'Leia com atenção e confirme no fim da tela',
    CARD: {
      TITLES: {
        PROVIDER_UNAVAILABLE: 'Encerramento de atendimento',
        PROVIDER_AVAILABLE: 'Início de atendimento',
      },
      FIELDS: {
        CLOSING_SERVICES: 'Data de encerramento',
        STARTING_SERVICES: 'Data de início',
        NAME: 'Nome do prestador',
        CNPJ: 'CNPJ',
        ADDRESS: 'Endereço',
        CELLPHONE: 'Telefone',
        EMAIL: 'E-mail',
      },
    },
    INFO: 'A rede de atendimento atualizada do seu plano está sempre em Serviços, em “Rede de atendimento”.',
    OBS_REPLACEMENT_REDUCTION:
      'Esta mudança segue as regras da Agência Nacional de Saúde Suplementar (ANS) para substituição de prestadores e redução da rede.',
    OBS_URGENT_DELETION:
      'Esta mudança segue as regras da Agência Nacional de Saúde Suplementar (ANS) para alterações urgentes na rede.',
    CHECKBOX: {
      TITLE: 'Li este comunicado',
      FIELD_REQUIRED: 'Marque esta opção para confirmar.',
    },
    MODAL: {
      TITLE: 'Aviso',
      SUBTITLE: 'Não conseguimos registrar sua confirmação',
      BUTTONS: {
        TRY_AGAIN: 'Tentar novamente',
        GO_HOME: 'Voltar para a tela inicial',
      },
    },
  },
};

// Runs as a side effect of the import; importing only types from here would not register anything.
registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    /**
     * Taken from the object itself, so a renamed or removed key shows up as a type error where it
     * is used.
     */
    notices: typeof texts;
  }
}
