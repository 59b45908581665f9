// The kinds of service in the medical network, with the back end's names.
export const SERVICE_TYPE_ENUM = {
  CONSULTORIOS_CLINICAS: 'CONSULTORIOS/CLINICAS',
  HOSPITAL_ELETIVO: 'HOSPITAL ELETIVO',
  PRONTO_SOCORRO: 'PRONTO SOCORRO URGEN/EMERGEN',
  SERVICOS_AUXILIARES: 'SERVICOS AUXILIARES DE DIAGNOSTICO E TERAPIA',
  MATERNIDADE: 'MATERNIDADE',
} as const;
type ServiceType = (typeof SERVICE_TYPE_ENUM)[keyof typeof SERVICE_TYPE_ENUM];

export const SERVICE_TYPE_ICON = {
  'CONSULTORIOS/CLINICAS': 'stethoscope',
  'HOSPITAL ELETIVO': 'building-outline',
  'PRONTO SOCORRO URGEN/EMERGEN': 'local-hospital-outline',
  'SERVICOS AUXILIARES DE DIAGNOSTICO E TERAPIA': 'medical-file-outline',
  MATERNIDADE: 'child-care',
} as const satisfies Record<ServiceType, string>;

export const SERVICE_TYPE_LABEL: Record<ServiceType, string> = {
  'CONSULTORIOS/CLINICAS': 'Consultórios e Clínicas',
  'HOSPITAL ELETIVO': 'Internação Eletiva',
  'PRONTO SOCORRO URGEN/EMERGEN': 'Pronto Socorro Urgência e Emergência',
  'SERVICOS AUXILIARES DE DIAGNOSTICO E TERAPIA': 'Serviços Auxiliares Diagnóstico e Terapia',
  MATERNIDADE: 'Maternidade',
};
