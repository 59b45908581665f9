import { registerTexts } from '@/core/translations';

const texts = {
  MY_SCHEDULE: {
    CONFIRM_PRESENCE_APPOINTMENT: 'Deseja confirmar sua presença na consulta abaixo?',
    CONFIRM_PRESENCE_EXAM: 'Deseja confirmar sua presença no exame abaixo?',
    CONFIRM_PRESENCE_SURGERY: 'Deseja confirmar sua presença na cirurgia abaixo?',
    WAS_ERROR_CONFIRMING: 'Não foi possível confirmar sua presença',
    UNCONFIRMED: 'Não recebemos a confirmação',
    SURGERY_PREPARATION: {
      TITLE: 'Preparo para a cirurgia',
      CONTENT:
        'Siga sempre as orientações da sua equipe médica e do hospital. Antes da cirurgia, confira:\n\n<1>Jejum:</1> pergunte a partir de que horas você não pode comer nem beber.\n\n<1>Medicamentos:</1> conte à equipe tudo o que você toma. Não suspenda nem mude nada por conta própria.\n\n<1>Documentos:</1> leve documento com foto, carteirinha, pedido médico e os exames que já fez.\n\n<1>Acompanhante:</1> combine com um adulto para ir e voltar com você.\n\n<1>Sintomas:</1> se tiver febre, tosse ou outro sintoma novo, avise a equipe antes de sair de casa.',
    },
    PERMISSIONS_REQUIRED: 'Você não possui as permissões necessárias...',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    schedules: typeof texts;
  }
}
