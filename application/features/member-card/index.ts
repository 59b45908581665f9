import './texts';

export { FooterDodirOv } from './components/FooterDodirOv';
export { companyOnCard } from './companyOnCard';
export { findDentalRegistration } from './getRegisterAnsDental';
export { Plans, plansConfig } from './rules/plansConfig';
export { getMemberCards } from './services/memberCards';
export { getAccessToken, getUserCard, saveCards } from './services/offlineDownload';
export { UserCardService } from './services/UserCardService';
export type { UserCardRecord } from './types';
export { useUserCard } from './useUserCard';
