// What the medical and the dental guide say alike. Only the icon of the laboratories differs from the medical table's.
import { SERVICE_TYPE_LABEL } from './dentalServiceTypes';
import { SERVICE_TYPE_ICON as medicalIcons } from './medicalServiceTypes';

export { SERVICE_TYPE_ENUM } from './medicalServiceTypes';

export const SERVICE_TYPE_ICON = {
  ...medicalIcons,
  'SERVICOS AUXILIARES DE DIAGNOSTICO E TERAPIA': 'clipboard-pulse-outline',
} as const;
export const SERVICE_TYPE_LABEL_ODONTO = SERVICE_TYPE_LABEL;
