import { createContext, useContext } from 'react';

import { spellCodes } from '@/core/utils';

const Thing = createContext('');

/** Around one of several like cards: to screen readers its buttons and links say after their own name what they are about. */
export const About = Thing;

/** For a button or a link: its name together with the card's, where it stands in one. */
export function useWholeName(name: string | undefined) {
  const thing = useContext(Thing);
  return thing && name ? `${name}, ${spellCodes(thing)}` : undefined;
}
