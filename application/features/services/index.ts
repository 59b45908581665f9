import './texts';

export { PeriodDaysEnum } from './catalogue/catalogue';
export { MenuItemTitles } from './catalogue/titles';
export { useServicesMenu } from './useServices';
