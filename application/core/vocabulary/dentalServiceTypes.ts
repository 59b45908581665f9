// The kinds of service in the dental network, with the back end's names.
export const ServiceTypeEnum = {
  CONSULTORIOS_CLINICAS: 'CONSULTORIOS/CLINICAS',
  PRONTO_SOCORRO_URGENCIA_DIURNA: 'PRONTO SOCORRO URGENCIA DIURNA',
  PRONTO_SOCORRO_24_HRS_URGEN_EMERGEN: 'PRONTO SOCORRO 24 HRS URGEN/EMERGEN',
  PRONTO_SOCORRO_URGENCIA_NOTURNA_SOBREAVISO: 'PRONTO SOCORRO URGENCIA NOTURNA',
  PRONTO_SOCORRO_URGENCIA_NOTURNA_SOBREAVISO_EXEPTION: 'PRONTO SOCORRO URGENCIA NOTURNA SOBREAVISO',
  PRONTO_SOCORRO_URGENCIA_DIURNA_SOBREAVISO: 'PRONTO SOCORRO URGENCIA DIURNA SOBREAVISO',
} as const;
type ServiceType = (typeof ServiceTypeEnum)[keyof typeof ServiceTypeEnum];

export const SERVICE_TYPE_ICON = {
  'CONSULTORIOS/CLINICAS': 'stethoscope',
  'PRONTO SOCORRO URGENCIA DIURNA': 'local-hospital-day-outline',
  'PRONTO SOCORRO 24 HRS URGEN/EMERGEN': 'local-hospital-outline',
  'PRONTO SOCORRO URGENCIA NOTURNA': 'local-hospital-night-outline',
  'PRONTO SOCORRO URGENCIA NOTURNA SOBREAVISO': 'local-hospital-night-outline',
  'PRONTO SOCORRO URGENCIA DIURNA SOBREAVISO': 'local-hospital-day-outline',
} as const satisfies Record<ServiceType, string>;

export const SERVICE_TYPE_LABEL: Record<ServiceType, string> = {
  'CONSULTORIOS/CLINICAS': 'Consultórios e Clínicas',
  'PRONTO SOCORRO URGENCIA DIURNA': 'Pronto Socorro Urgência Diurna',
  'PRONTO SOCORRO 24 HRS URGEN/EMERGEN': 'Pronto Socorro Urgência e Emergência',
  'PRONTO SOCORRO URGENCIA NOTURNA': 'Pronto Socorro Urgência Noturna',
  'PRONTO SOCORRO URGENCIA NOTURNA SOBREAVISO': 'Pronto Socorro Urgência Noturna Sobreaviso',
  'PRONTO SOCORRO URGENCIA DIURNA SOBREAVISO': 'Pronto Socorro Urgência Diurna Sobreaviso',
};
