import { registerTexts } from '@/core/translations';

const texts = {
  RATE_APP: {
    YOUR_OPINION: {
      HEALTH: 'Como foi agendar sua consulta?',
      TELECONSULTATION: 'Como foi agendar sua teleconsulta?',
      DENTAL: 'Como foi agendar seu dentista?',
      EXAM: 'Como foi agendar seu exame?',
    },
    SCALE: 'Sua nota',
    SCORE: 'Nota {{score}} de 5',
    SCORE_REQUIRED: 'Escolha uma nota.',
    REVIEW_IS_EXTREMELY_IMPORTANT: 'Sua opinião nos ajuda a melhorar o aplicativo.',
    COMMENT_YOUR_REVIEW_REQUIRED: 'Conte o motivo da sua nota',
    COMMENT_YOUR_REVIEW_OPTIONAL: 'Comentário (opcional)',
    TEXTAREA_REQUIRED: 'Escreva um comentário.',
    SEND_REVIEW: 'Enviar avaliação',
    UNINFORMED_SPECIALTY: 'Especialidade não informada',
    REVIEW_HAS_BEEN_SENT: 'Avaliação enviada',
    APPRECIATE_YOUR_CONTRIBUTION: 'Agradecemos a sua opinião. Ela nos ajuda a melhorar o aplicativo.',
    ERROR_SUBMITTING_REVIEW: 'Não conseguimos enviar sua avaliação',
  },
  RATE_SERVICE: {
    COMPONENTS: {
      CARROUSSEL: {
        HEADER: {
          TEXT: '<1>{{currentAssements}}</1> de <2>{{totalAssements}}</2>',
        },
        BUTTONS: {
          PREVIOUS: 'Anterior',
          NEXT: 'Próximo',
        },
      },
      MODAL: {
        BUTTONS: {
          TO_ASSESS: 'Avaliar atendimento',
          DO_NOT_EVALUATE: 'Não quero avaliar',
        },
      },
    },
    STARS: 'Sua nota',
    ONE_STAR: '1 estrela',
    SOME_STARS: '{{value}} estrelas',
    STEPS: {
      TEXT: 'Dê sua nota para: <1>{{textBold}}</1>',
    },
    INPUTS: {
      LABEL: 'Comentário (opcional)',
      PLACEHOLDER: 'Conte como foi sua experiência',
      HELPER: 'Máximo de {{max}} caracteres',
    },
    VALIDATIONS: {
      SCORE: 'Escolha de 1 a 5 estrelas.',
      QUESTION: 'Responda a esta pergunta.',
    },
    MODALS: {
      TITLE: 'Avaliação do atendimento',
      DISPOSE: {
        TITLE: 'Deixar de avaliar este atendimento?',
        DESCRIPTION:
          'Sua opinião nos ajuda a cuidar melhor de você. Se você não avaliar, este atendimento sai da sua lista.',
        BUTTONS: {
          CANCEL: 'Voltar e avaliar',
          CONFIRM: 'Não quero avaliar',
        },
      },
      TRY_RATING_DISMISS: {
        TITLE: 'Não conseguimos registrar sua escolha',
        DESCRIPTION: 'Este atendimento continua esperando sua avaliação. Tente novamente.',
        BUTTONS: {
          CONFIRM: 'Tentar novamente',
        },
      },
      RETRY: {
        TITLE: 'Não conseguimos enviar sua avaliação',
        DESCRIPTION: 'Suas respostas continuam aqui. Tente novamente.',
      },
      SUCCESS: {
        TITLE: 'Avaliação enviada',
        DESCRIPTION: 'Agradecemos a sua opinião. Ela nos ajuda a cuidar melhor de você.',
        BUTTONS: {
          CONFIRM: 'Continuar',
        },
      },
    },
  },
  RATING: {
    RATE_SERVICE: 'Avaliar atendimento',
    RATE_SERVICE_PLURAL: 'Avaliar atendimentos',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    ratings: typeof texts;
  }
}
