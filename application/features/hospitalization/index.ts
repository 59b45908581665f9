import { later } from '@/design-system';

export const MyHospitalizationSection = later(
  () => import('./section/MyHospitalizationSection'),
  'MyHospitalizationSection',
);
