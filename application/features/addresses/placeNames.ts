import type { IconName } from '@/design-system';

/** The names that a place may take; "Outro" stands for one of the member's own. */
export const valuesNameAddress = { house: 'Casa', work: 'Trabalho', other: 'Outro' } as const;

export const nameAddressOptions: { name: string; icon: IconName }[] = [
  { name: valuesNameAddress.house, icon: 'home-filled' },
  { name: valuesNameAddress.work, icon: 'building-outline' },
  { name: valuesNameAddress.other, icon: 'location-on-filled' },
];

export const getIconByName = (name: string): IconName =>
  nameAddressOptions.find((option) => option.name === name)?.icon ?? 'location-on-filled';
