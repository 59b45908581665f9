import type { Beneficiary } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig, isSameCode } from '@/core/storage';
import { BeneficiarySituationEnum, loadingStatesEnum } from '@/core/vocabulary';

import { outside, type SessionCard } from './outside';
import { briefly, getSideBar } from './sideBar';
import { changeSession, session } from './store';
import { takeOver } from './takeOver';
import { applyWalletThemeForBeneficiary } from './theme';
import { choice, person } from './turns';

/** Stores the beneficiary's valid card. Searches for providers need what is registered on it. */
export async function keepActiveCard(cards: SessionCard[], { cdUsuarioC, nmPlano }: Beneficiary): Promise<void> {
  const active = cards.find(
    (card) =>
      isSameCode(card.cdUsuarioC, cdUsuarioC) &&
      card.nmPlano === nmPlano &&
      card.statusBeneficiario === BeneficiarySituationEnum.ACTIVE,
  );
  if (active) await keyValue.setItem(FlowStorageConfig.userCard.paths.key, JSON.stringify(active));
}

/**
 * Makes the session that of another person. Of several choices only the latest counts. Returns false if that is another
 * one, or if the member has left meanwhile.
 */
export async function savePlanAndBeneficiarySelected(
  beneficiary = session().selectedBeneficiary,
  plan = session().selectedPlan,
): Promise<boolean> {
  if (!beneficiary || !plan) throw new Error('Beneficiary or plan not identified.');
  const isLatest = choice.next();
  changeSession({ loading: loadingStatesEnum.PENDING });
  try {
    if (await takeOver(beneficiary, plan, isLatest)) {
      const cards = outside.getMemberCards();
      const isSamePerson = person.hold();
      await briefly(
        cards.then((all) => (isSamePerson() ? keepActiveCard(all, beneficiary) : undefined)).catch(SendError),
        getSideBar(),
        applyWalletThemeForBeneficiary(beneficiary, session().selectedPlan, cards),
      );
    }
    if (isLatest()) changeSession({ loading: loadingStatesEnum.DONE });
  } catch (error) {
    SendError(error);
    if (isLatest()) {
      changeSession({ loading: loadingStatesEnum.ERROR });
      throw error;
    }
  }
  return isLatest();
}

/** Renews the tokens of the chosen beneficiary, who stays the same. */
export async function updateBeneficiaryData(beneficiary = session().selectedBeneficiary): Promise<void> {
  if (!beneficiary) throw new Error('Beneficiary not identified.');
  changeSession({ loading: loadingStatesEnum.PENDING });
  const isLatest = choice.next();
  if (await takeOver(beneficiary, undefined, isLatest, true)) await briefly(getSideBar());
  if (isLatest()) changeSession({ loading: loadingStatesEnum.DONE });
}
