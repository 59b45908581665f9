import { normalizeString } from '@/core/utils';

interface Searched {
  title: string;
  session: string;
}

/** The menu is found by its sections too, as whoever types "financeiro" wants all of them; tiles by their titles alone. */
export function searchServices<Item extends Searched>(text: string, menu: Item[], shortcuts: Item[]) {
  // "resultado exame" finds "Resultados de exames".
  const wanted = normalizeString(text).split(/\s+/);
  const fits = (words: string) => wanted.every((word) => normalizeString(words).includes(word));
  return {
    menu: menu.filter(({ title, session }) => fits(title) || fits(session)),
    shortcuts: shortcuts.filter(({ title }) => fits(title)),
  };
}
