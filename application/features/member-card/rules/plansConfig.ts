import type { PictureFile } from '@/assets/picture';
import { Images } from '@/design-system';

/** The plan lines by the number of their card model. */
export const Plans = { DOTARE: 3, FENDRA: 4, ZANTORA: 5, PLAVO: 6, ORBELLE: 7, VELMIRIA: 8 } as const;
type PlanLine = (typeof Plans)[keyof typeof Plans];

const { dodirOv } = Images.userCardFooter;

export const plansConfig: Record<PlanLine, { label: string; image: PictureFile }> = {
  [Plans.DOTARE]: { label: 'Dotare', image: dodirOv.dotare },
  [Plans.FENDRA]: { label: 'Fendra', image: dodirOv.fendra },
  [Plans.ZANTORA]: { label: 'Zantora', image: dodirOv.zantora },
  [Plans.PLAVO]: { label: 'Plavo', image: dodirOv.plavo },
  [Plans.ORBELLE]: { label: 'Orbelle', image: dodirOv.orbelle },
  [Plans.VELMIRIA]: { label: 'Velmiria', image: dodirOv.velmiria },
};

/** The plan line of a card; one that names no known line wears the usual one. */
export const planLineOf = (numberModelWallet?: string | number) =>
  plansConfig[Number(numberModelWallet) as PlanLine] ?? plansConfig[Plans.PLAVO];
