import { useState } from 'react';

import { appBrand, appBrandPlansLink, BrandsTypeEnum } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { useAuth, useCanceledContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { openLink } from '@/design-system';
import { useConciergeEnabled } from '@/features/concierge';
import { usePressService } from '@/features/services';

import { benefitCards, benefitsFor, type BenefitId, type BenefitItem } from './benefitsFor';

const BenefitsTaggingEnum = { CLICK_CONTRACT_BENEFITS_ONLINE: 'click_contrate_online_beneficios' } as const;

const isRirudIvir = appBrand === BrandsTypeEnum.RIRUDIVIR;

async function hireOnline() {
  await openLink(appBrandPlansLink);
  void RegisterEvent(BenefitsTaggingEnum.CLICK_CONTRACT_BENEFITS_ONLINE);
}

export function useBenefitsController() {
  const { infosBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isConciergeEnabled } = useConciergeEnabled();
  const { data: hasOffers = false } = useFeatureFlagQuery(FeatureNameEnum.KELVARO, isRirudIvir);
  const { data: hasShop = false } = useFeatureFlagQuery(FeatureNameEnum.KELVARO_BANNER, isRirudIvir);
  const press = usePressService();

  // Decided once: an answer that comes while the member looks at the cards must not move them.
  const [ids] = useState(() =>
    benefitsFor({
      isRirudIvir,
      isCancelled,
      hasBenefits: infosBeneficiary?.accesses?.hasBenefits === true,
      isConciergeEnabled,
    }),
  );
  const open = (id: BenefitId) => (id === 'CONTRATE_ONLINE' ? hireOnline() : press({ id, isCounted: false }));
  const cards = benefitCards();
  const benefits: BenefitItem[] = ids.map((id) => ({ ...cards[id], onPress: () => open(id) }));

  return { benefits, hasOffers, hasShop };
}
