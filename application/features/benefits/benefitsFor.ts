import type { PictureFile } from '@/assets/picture';
import { t } from '@/core/translations';
import { Images, type IconName } from '@/design-system';

export type BenefitId = 'CONCIERGE' | 'COBERTURAS_ADICIONAIS' | 'CLUBE_DE_VANTAGENS' | 'TREVANSE' | 'CONTRATE_ONLINE';

export interface BenefitItem {
  title: string;
  description: string;
  image: PictureFile;
  onPress: () => Promise<void>;
  buttonText?: string;
  buttonIcon?: IconName;
}

interface Situation {
  /** The build of this brand has more benefits than its sisters'. */
  isRirudIvir: boolean;
  isCancelled: boolean;
  hasBenefits: boolean;
  isConciergeEnabled: boolean;
}

/** The benefits that a member has, in their order. */
export function benefitsFor(member: Situation): BenefitId[] {
  const { isRirudIvir, isCancelled, hasBenefits, isConciergeEnabled } = member;
  return [
    ...(isRirudIvir && isConciergeEnabled ? (['CONCIERGE'] as const) : []),
    ...(isRirudIvir && hasBenefits ? (['COBERTURAS_ADICIONAIS'] as const) : []),
    'CLUBE_DE_VANTAGENS',
    ...(isCancelled ? [] : (['TREVANSE'] as const)),
    'CONTRATE_ONLINE',
  ];
}

/** What the card of each benefit says and shows. */
export const benefitCards = (): Record<BenefitId, Omit<BenefitItem, 'onPress'>> => ({
  CONCIERGE: {
    title: t('BENEFITS.CONCIERGE.TITLE'),
    description: t('BENEFITS.CONCIERGE.DESCRIPTION'),
    image: Images.benefits.concierge,
    buttonText: t('COMMON.SEE_MORE'),
  },
  COBERTURAS_ADICIONAIS: {
    title: t('ADDITIONAL_COVERAGES.TITLE'),
    description: t('ADDITIONAL_COVERAGES.DESCRIPTION'),
    image: Images.benefits.additionalCoveragesCover,
  },
  CLUBE_DE_VANTAGENS: {
    title: t('PERKS_CLUB.PERKS_CLUB'),
    description: t('PERKS_CLUB.DISCOUNTS_AND_SPECIAL_ADVANTAGES'),
    image: Images.benefits.perksClubCover,
    buttonText: t('START.KNOW_MORE'),
    buttonIcon: 'ben-export',
  },
  TREVANSE: {
    title: t('COMMON.TREVANSE'),
    description: t('COMPONENTS.TREVANSE_BANNER.RECOMMEND_OUR_PLAN'),
    image: Images.benefits.trevanseCoverV2,
    buttonText: t('START.KNOW_MORE'),
    buttonIcon: 'ben-export',
  },
  CONTRATE_ONLINE: {
    title: t('BENEFITS.HIRE_ONLINE.TITLE'),
    description: t('BENEFITS.HIRE_ONLINE.DESCRIPTION'),
    image: Images.benefits.hireOnlineCover,
    buttonText: t('BENEFITS.HIRE_ONLINE.SIMULATE_YOUR_PLAN'),
    buttonIcon: 'ben-export',
  },
});
