import './texts';

export { useMyReferrals, useMyReferralsHome } from './useMyReferrals';
