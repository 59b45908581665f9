import { appBrand, BrandsTypeEnum } from '@/core/brand';
import type { Beneficiary, Plan } from '@/core/database';
import { isSameCode } from '@/core/storage';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';

import { outside, type SessionCard } from './outside';
import { person } from './turns';

async function findCardModel(
  beneficiary: Beneficiary,
  plan: Plan,
  cards?: Promise<SessionCard[]>,
): Promise<string | undefined> {
  const isEnabled = await isFeatureEnabled(FeatureNameEnum.ORVIK_MULTI_THEME);
  if (appBrand !== BrandsTypeEnum.RIRUDIVIR || !isEnabled) return undefined;
  const own = (await (cards ?? outside.getMemberCards())).find(
    (card) => card.nmPlano === plan.nmPlano && isSameCode(card.cdUsuarioC, beneficiary.cdUsuarioC),
  );
  return own?.dsModelo;
}

/**
 * Draws the app in the colours of the beneficiary's plan line, or in the default colours if it has none. Never fails.
 */
export async function applyWalletThemeForBeneficiary(
  beneficiary?: Beneficiary,
  plan?: Plan,
  cards?: Promise<SessionCard[]>,
): Promise<void> {
  const isSamePerson = person.hold();
  const model = beneficiary && plan ? await findCardModel(beneficiary, plan, cards).catch(() => undefined) : undefined;
  if (isSamePerson()) outside.setTheme(model || undefined);
}
