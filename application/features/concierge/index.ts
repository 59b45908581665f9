import './texts';

export { conciergeDrawer } from './conciergeDrawer';
export { ConciergeProvider } from './ConciergeProvider';
export { ConciergeContactsByPlan, ConciergePlanKey, type ConciergeContact } from './contacts';
export { useConciergeEnabled } from './useConciergeEnabled';
