import { normalizeString, searchFor } from '@/core/utils';

interface Searched {
  title: string;
  session: string;
}

/** The menu is found by its sections too, as whoever types "financeiro" wants all of them; tiles by their titles alone. */
export function searchServices<Item extends Searched>(text: string, menu: Item[], shortcuts: Item[]) {
  const holds = searchFor(text);
  const fits = (words: string) => holds(normalizeString(words));
  return {
    menu: menu.filter(({ title, session }) => fits(title) || fits(session)),
    shortcuts: shortcuts.filter(({ title }) => fits(title)),
  };
}
