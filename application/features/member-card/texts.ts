import { registerTexts } from '@/core/translations';

const texts = {
  USER_CARD: {
    PLAN_INFORMATION: 'Informações do plano',
    ADHERENCE: 'Data de adesão',
    PARTIAL_COVERAGE: 'Cobertura parcial temporária',
    THERE_IS_NOT: 'Não há',
    UNTIL: 'Até',
    CANCELLATION: 'Data de cancelamento',
    COMPANY: 'Empresa contratante',
    PLAN: 'Plano',
    NET: 'Rede de atendimento',
    ACCOMMODATION_TYPE: 'Tipo de acomodação',
    NO_ACCOMMODATION: 'Sem acomodação',
    HIRED_COMPANY: 'Operadora contratada',
    ERROR_RETRIEVING_OPERATOR_NAME: 'Erro ao recuperar nome da operadora',
    PLAN_RECORD_ANS: 'Registro plano ANS',
    PLAN_SEGMENTATION: 'Segmentação do plano',
    BENEFICIARY_INFORMATION: 'Informações do beneficiário',
    SOCIAL_NAME: 'Nome social',
    CIVIL_NAME: 'Nome civil',
    NAME: 'Nome',
    BIRTH: 'Data de nascimento',
    REGISTRATION: 'Matrícula',
    CNS: 'Cartão Nacional de Saúde (CNS)',
    NOT_CONNECTED_INTERNET: 'Você está sem internet',
    CONNECT_INTERNET: 'Conecte-se a uma rede Wi-Fi ou à internet do celular para usar todos os serviços.',
    SEE_USER_CARD_OFFLINE: 'Sua carteirinha continua disponível aqui embaixo.',
    SEE_USER_CARD: 'Abrir carteirinha',
    HIDE_USER_CARD: 'Recolher carteirinha',
    USER_CARD_UNAVAILABLE: 'Carteirinha indisponível',
    ADD_TO_WALLET: 'Adicionar à carteira',
    WALLET_FAILED: 'Ocorreu um erro ao adicionar a carteirinha ao wallet',
    COPIED: 'Copiado com sucesso',
    SHARE_FAILED: 'Erro ao compartilhar',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'member-card': typeof texts;
  }
}
