import './texts';

export { PeriodDaysEnum } from './catalogue/catalogue';
export { MenuItemTitles } from './catalogue/titles';
export { usePressService } from './usePressService';
export { useServicesMenu } from './useServices';
