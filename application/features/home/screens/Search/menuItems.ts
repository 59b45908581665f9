import type { IconName } from '@/design-system';

export interface MenuSection {
  title: string;
  items: { name: string; icon: IconName }[];
}

/** The fixed list that `SearchScreen` searches. The services that members really have stand in `features/services`. */
export const menuItems: MenuSection[] = [
  {
    title: 'Consultas odonto',
    items: [
      { name: 'Agendar dentista', icon: 'tooth-outline' },
      { name: 'Rede de atendimento odonto', icon: 'pin-drop-filled' },
    ],
  },
  {
    title: 'Financeiro e documentação',
    items: [
      { name: 'Boletos', icon: 'receipt-long-filled' },
      { name: 'Extrato de coparticipação', icon: 'text-box-outline' },
    ],
  },
  { title: 'Benefícios', items: [{ name: 'Clube de vantagens', icon: 'basket' }] },
  {
    title: 'Atendimento',
    items: [
      { name: 'Precisa de ajuda?', icon: 'help-filled' },
      { name: 'Consulta de protocolos', icon: 'content-paste-search-filled' },
    ],
  },
];

export const filterMenu = (sections: MenuSection[], text: string): MenuSection[] =>
  sections
    .map(({ title, items }) => ({
      title,
      items: items.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase())),
    }))
    .filter(({ items }) => items.length > 0);

export const recentSearches = ['Clínica médica', 'Pediatria', 'Hematologia'];

export const mostSearched: { title: string; icon: IconName }[] = [
  { title: 'Reumatologia', icon: 'stethoscope' },
  { title: 'Ortodontia', icon: 'tooth-outline' },
  { title: 'Ecocardiograma', icon: 'needle' },
  { title: 'Neurologia', icon: 'stethoscope' },
  { title: 'Gastro', icon: 'stethoscope' },
  { title: 'Ginecologia', icon: 'stethoscope' },
  { title: 'Endócrino', icon: 'stethoscope' },
];
