import { getRealm, newId, type Beneficiary, type Plan, type Stored, type Writer } from '@/core/database';

import { convertRealmToObject } from './convertRealmToObject';
import { findAgain, isSame } from './sameMember';

/**
 * When an end of contract is taken back, the back end leaves these fields out. So they are emptied unless it sends
 * them.
 */
const unlessTold = { dataCancelamento: undefined, dtCancelamento: undefined, dtCancelamentoC: undefined };
const unlessToldOfPlan = { dtCancelamento: undefined, acessoSuspenso: undefined };

function isSameBeneficiary(one: Beneficiary, other: Beneficiary): boolean {
  return isSameChoice(one, other) && isSame(one.nuCpfC, other.nuCpfC);
}

function isSameChoice(one: Beneficiary, other: Beneficiary): boolean {
  return (
    isSame(one.nuContrato, other.nuContrato) &&
    isSame(one.nmUsuarioC, other.nmUsuarioC) &&
    isSame(one.cdUsuarioC, other.cdUsuarioC)
  );
}

/**
 * Marks a plan and a beneficiary as the chosen ones, as a part of a write. Both are stored if they are missing, because
 * otherwise nothing would be chosen.
 */
export function saveSelection(writer: Writer, beneficiary: Beneficiary, plan: Plan): void {
  if (!writer.objects('Beneficiary').some((stored) => isSameChoice(stored, beneficiary))) {
    writer.create('Beneficiary', { ...beneficiary, id: newId(), selected: false });
  }
  const known = writer.objects('Plan').find((stored) => isSame(stored.nuContrato, plan.nuContrato));
  if (known) writer.update('Plan', known, { ...plan, selected: known.selected });
  else writer.create('Plan', { ...plan, selected: false });
  selectOnly(writer, 'Beneficiary', (stored) => isSameChoice(stored, beneficiary));
  selectOnly(writer, 'Plan', (stored) => isSame(stored.nuContrato, plan.nuContrato));
}

function selectOnly(writer: Writer, type: 'Beneficiary' | 'Plan', isChosen: (stored: Beneficiary) => boolean): void {
  const chosen = writer.objects(type).find(isChosen);
  for (const stored of writer.objects(type)) {
    const selected = stored === chosen;
    if (stored.selected !== selected) writer.update(type, stored, { selected });
  }
}

function register(writer: Writer, beneficiary: Beneficiary, shouldUpdate: boolean): void {
  const known = writer.objects('Beneficiary').find((stored) => isSameBeneficiary(stored, beneficiary));
  if (!known) writer.create('Beneficiary', { ...beneficiary, id: newId() });
  else if (shouldUpdate)
    writer.update('Beneficiary', known, {
      ...unlessTold,
      ...beneficiary,
      id: known.id,
      selected: known.selected,
    });
}

const always = () => true;

/**
 * Stores the member's contracts and beneficiaries on this device, and returns plain copies of them. `isWanted` is
 * called inside each write, so that nothing that was loaded for one member is stored for another.
 */
export class BeneficiaryOfflineService {
  async getAllBeneficiaries(): Promise<Stored<'Beneficiary'>[]> {
    return convertRealmToObject((await getRealm()).objects('Beneficiary'));
  }

  async getBySelectedBeneficiaries(): Promise<Stored<'Beneficiary'> | undefined> {
    return convertRealmToObject((await getRealm()).objects('Beneficiary').find(({ selected }) => selected));
  }

  async getByNuContratoBeneficiaries(nuContrato: string): Promise<Stored<'Beneficiary'>[]> {
    const all = (await getRealm()).objects('Beneficiary');
    return convertRealmToObject(all.filter((stored) => isSame(stored.nuContrato, nuContrato)));
  }

  /**
   * Stores a beneficiary who is not stored yet. One who is keeps their id and stays chosen if they were; their fields
   * change only with `shouldUpdate`.
   */
  async registerBeneficiary(beneficiary: Beneficiary, shouldUpdate = false, isWanted = always): Promise<void> {
    await (
      await getRealm()
    ).write((writer) => {
      if (isWanted()) register(writer, beneficiary, shouldUpdate);
    });
  }

  async updateSelectedBeneficiary(nuContrato: string, nmUsuarioC: string, cdUsuarioC: string): Promise<void> {
    const chosen = { nuContrato, nmUsuarioC, cdUsuarioC };
    await (
      await getRealm()
    ).write((writer) => selectOnly(writer, 'Beneficiary', (stored) => isSameChoice(stored, chosen)));
  }

  /**
   * Replaces the stored beneficiaries of a contract, or of all contracts, by these. Those who were stored before keep
   * their ids. The chosen one stays chosen, also with a new card; if they are missing from the list, they stay stored
   * until another one is chosen.
   */
  async replaceBeneficiaries(beneficiaries: Beneficiary[], nuContrato?: string, isWanted = always): Promise<void> {
    await (
      await getRealm()
    ).write((writer) => {
      if (!isWanted()) return;
      const isReplaced = (stored: Beneficiary) => nuContrato === undefined || isSame(stored.nuContrato, nuContrato);
      const former = writer.objects('Beneficiary').filter(isReplaced);
      const isListed = (stored: Beneficiary) =>
        beneficiaries.some((beneficiary) => isSameBeneficiary(stored, beneficiary));
      const chosen = former.find(({ selected }) => selected);
      for (const stored of former) if (stored !== chosen && !isListed(stored)) writer.delete('Beneficiary', stored);
      const again = chosen && !isListed(chosen) && findAgain(chosen, beneficiaries);
      if (again) {
        const twin = former.find((stored) => isSameBeneficiary(stored, again));
        if (twin) writer.delete('Beneficiary', twin);
        writer.update('Beneficiary', chosen, { ...again, id: chosen.id, selected: true });
      }
      for (const beneficiary of beneficiaries) register(writer, beneficiary, true);
    });
  }

  async deleteAllBeneficiaries(): Promise<void> {
    await (await getRealm()).write((writer) => writer.deleteAll('Beneficiary'));
  }

  async getAllPlans(): Promise<Stored<'Plan'>[]> {
    return convertRealmToObject((await getRealm()).objects('Plan'));
  }

  async getBySelectedPlans(): Promise<Stored<'Plan'> | undefined> {
    return convertRealmToObject((await getRealm()).objects('Plan').find(({ selected }) => selected));
  }

  /** Stores a plan that is not stored yet. One that is stays as it is. */
  async registerPlan(plan: Plan, isWanted = always): Promise<void> {
    await (
      await getRealm()
    ).write((writer) => {
      if (isWanted() && !writer.objects('Plan').some((stored) => isSame(stored.nuContrato, plan.nuContrato)))
        writer.create('Plan', plan);
    });
  }

  /**
   * Updates the stored plans and adds none. Those that are no longer listed are deleted with their beneficiaries,
   * except for the chosen ones.
   */
  async refreshPlans(plans: Plan[], isWanted = always): Promise<void> {
    await (
      await getRealm()
    ).write((writer) => {
      // Everybody who can sign in has a plan, so an empty list must be a mistake.
      if (!isWanted() || plans.length === 0) return;
      const listed = (nuContrato?: string) => plans.find((plan) => isSame(plan.nuContrato, nuContrato));
      for (const stored of writer.objects('Plan')) {
        const { selected } = stored;
        const plan = listed(stored.nuContrato);
        if (plan) writer.update('Plan', stored, { ...unlessToldOfPlan, ...plan, selected });
        else if (!selected) writer.delete('Plan', stored);
      }
      for (const stored of writer.objects('Beneficiary'))
        if (!stored.selected && !listed(stored.nuContrato)) writer.delete('Beneficiary', stored);
    });
  }

  async updateSelectedPlan(nuContrato: string): Promise<void> {
    await (
      await getRealm()
    ).write((writer) => selectOnly(writer, 'Plan', (stored) => isSame(stored.nuContrato, nuContrato)));
  }

  async deleteAllPlans(): Promise<void> {
    await (await getRealm()).write((writer) => writer.deleteAll('Plan'));
  }
}
