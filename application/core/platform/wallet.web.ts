import { openAddress } from './links';

/** The link leads to the wallet of the account that the browser is signed in to. */
export const addToWallet = (pass: string): Promise<void> => openAddress(pass);
