import { create } from 'zustand';

export interface Subscription {
  /** The one dialog that is open. */
  dialog?: 'loading' | 'emptyEmail' | 'invalidEmail' | 'confirmation' | 'success' | 'error' | 'findOutMore';
  email: string;
  protocol: string;
}

const closed: Subscription = { dialog: undefined, email: '', protocol: '' };

/** The way to the digital invoice. Whoever offers it shares it, so that there is one dialog at a time. */
export const useSubscription = create<Subscription>(() => closed);
export const showSubscription = (change: Partial<Subscription>) => useSubscription.setState(change);
export const closeSubscription = () => useSubscription.setState(closed);
