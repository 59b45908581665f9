import './texts';

export { FiveStarsServiceHttp } from './assessments/FiveStarsServiceHttp';
export { useAssessments } from './assessments/useAssessments';
export { SatisfactionIndicator } from './rate-app/SatisfactionIndicator';
export { useRateApp } from './rate-app/useRateApp';
