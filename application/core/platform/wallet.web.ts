import { openAddress } from './links';

/** The link opens the wallet of the account that is signed in to the browser. */
export const addToWallet = (pass: string): Promise<void> => openAddress(pass);
