import { registerTexts } from '@/core/translations';

const texts = {
  DIGITAL_BOLETO_SUBSCRIPTION: {
    DESCRIPTION: 'Receba seus boletos por e-mail com o ',
    DESCRIPTION_BOLD: 'boleto digital.',
    BUTTON: {
      TEXT: 'Ativar boleto digital',
    },
  },
  MY_REFERRALS: {
    HOME_WARNING: {
      TEXT: 'Há encaminhamentos para acompanhar.',
      BUTTON: 'Ver encaminhamentos',
    },
  },
  START: {
    WARNINGS: 'Avisos',
    VERIFY: 'Verificar',
    IN_GRACE_PERIOD: '{{name}}, alguns atendimentos do seu plano ainda estão em carência.',
    NO_RIGHT:
      '{{name}}, você é titular do contrato, mas não tem cobertura neste plano. Para ver os serviços de um dependente, altere o beneficiário.',
    CONTRACT_CANCELLED:
      '{{name}}, seu contrato foi cancelado em <1>{{date}}</1>. Veja o que continua disponível para você.',
    CONTRACT_CANCELLED_IN: '{{name}}, seu contrato foi cancelado em ',
    FINANCIAL_MANAGER_FEATURES: 'Como responsável financeiro, você mantém alguns serviços.',
    ACCESS_PERMISSION_BY_RH_HOLDER:
      '{{name}}, confira se a sua empresa pode acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
    ACCESS_PERMISSION_BY_RH_DEPENDENT:
      '{{name}}, confira se a empresa do titular pode acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
    LACK: ', falta',
    FOR_YOUR_NEXT_APPOINTMENT: 'para sua próxima consulta.',
    FOR_YOUR_NEXT_EXAM: 'para seu próximo exame.',
    FOR_YOUR_NEXT_TELECONSULTATION: 'para sua próxima teleconsulta.',
    YOUR_NEXT_APPOINTMENT: ', sua próxima consulta',
    YOUR_NEXT_EXAM: ', seu próximo exame',
    ITS_TODAY_AT: 'é hoje às',
    NOT_ATTEND_LAST_APPOINTMENT: 'Sentimos sua falta na última consulta. Toque para ver os detalhes.',
    NOT_ATTEND_LAST_EXAM: 'Sentimos sua falta no último exame. Toque para ver os detalhes.',
    NOT_ATTEND_LAST_TELECONSULTATION: 'Sentimos sua falta na última teleconsulta. Toque para ver os detalhes.',
  },
  SUSPENDED_CONTRACT: {
    YOUR_PLAN_HAS_BEEN_SUSPENDED: '{{name}}, seu plano está suspenso. Regularize para voltar a usar os serviços.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    reminders: typeof texts;
  }
}
