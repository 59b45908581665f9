import './texts';

import { later } from '@/design-system';

export { FiveStarsServiceHttp } from './assessments/FiveStarsServiceHttp';
export { useAssessments } from './assessments/useAssessments';
export { SatisfactionIndicator } from './rate-app/SatisfactionIndicator';
export { useRateApp } from './rate-app/useRateApp';

const modal = () => import('./rate-app-modal/RateAppModal');
export const RateAppModal = later(modal, 'RateAppModal');
