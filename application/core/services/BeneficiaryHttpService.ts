import type { Beneficiary, Plan } from '@/core/database';
import { beneficiaryForm, listedBeneficiary, listedPlan } from '@/core/database/schema';
import { list, listOfEach, object, optional, text, type ValueOf } from '@/core/fields';
import { CorvaneApiPlansFactory, CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import { BeneficiaryOfflineService } from '@/core/storage';

export const contactListsAnswer = object({
  contato: object({
    emails: optional(list(object({ email: text }))),
    telefones: optional(list(object({ telefone: text }))),
  }),
});

/** All fields are missing if the back end refuses the tokens. */
const tokenAnswer = object({
  access_token: optional(text),
  refresh_token: optional(text),
  beneficiary: optional(beneficiaryForm),
});
export type BeneficiaryTokenResponse = ValueOf<typeof tokenAnswer>;

const plansAnswer = object({ planos: optional(listOfEach(listedPlan)) });
const beneficiariesAnswer = object({ beneficiarios: optional(listOfEach(listedBeneficiary)) });

interface Options {
  /** Called when the answer is about to be stored. Returns false if somebody else has signed in meanwhile. */
  isWanted?: () => boolean;
  /** The request is made in the background; see `HttpRequest`. */
  isAside?: boolean;
}

/** Asks for the account's plans and beneficiaries, and for the tokens of one beneficiary. Uses the login token. */
export class BeneficiaryHttpService {
  routes = {
    getPlans: '/v3/entry-flow/beneficiary/plans',
    getBeneficiaries: '/v3/entry-flow/beneficiary/beneficiaries',
    postBeneficary: '/v1/entry-flow/beneficiary',
    getContacts: '/v1/entry-flow/beneficiary/contacts',
  };

  private readonly offline = new BeneficiaryOfflineService();

  async getAllPlans(): Promise<Plan[] | undefined> {
    return orFail('Erro ao buscar planos', () => this.fetchPlans());
  }

  /**
   * Loads the plans. After a good answer the stored plans are updated, and those that are no longer listed are deleted.
   * New plans are not stored here: `registerPlan` does that.
   */
  async getAllPlansAndSaveDB({ isWanted, isAside }: Options = {}): Promise<Plan[] | undefined> {
    return orFail('Erro ao buscar e salvar planos no banco de dados', async () => {
      const plans = await this.fetchPlans(isAside);
      if (plans) await this.offline.refreshPlans(plans, isWanted);
      return plans;
    });
  }

  async getAllBeneficiaries({ nuContrato }: { nuContrato?: string }): Promise<Beneficiary[] | undefined> {
    return orFail('Erro ao buscar beneficiários', () => this.fetchBeneficiaries(nuContrato));
  }

  /** Replaces all stored beneficiaries by these. */
  async saveBeneficiariesDB(beneficiaries: Beneficiary[]): Promise<void> {
    await orFail('Erro ao salvar beneficiários no banco de dados', () =>
      this.offline.replaceBeneficiaries(beneficiaries),
    );
  }

  /** Loads the beneficiaries of one contract. After a good answer they replace the stored ones of that contract. */
  async getAllBeneficiariesAndSaveDB({
    nuContrato,
    options,
  }: {
    nuContrato?: string;
    options?: Options;
  }): Promise<Beneficiary[]> {
    return orFail('Erro ao buscar beneficiários e salvar no banco de dados: ', async () => {
      const beneficiaries = await this.fetchBeneficiaries(nuContrato, options?.isAside);
      if (!beneficiaries) throw new Error('resposta sem beneficiários');
      // Each contract has at least a holder, so an empty list must be a mistake.
      if (beneficiaries.length > 0)
        await this.offline.replaceBeneficiaries(beneficiaries, nuContrato, options?.isWanted);
      return beneficiaries;
    });
  }

  async getContacts(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getContacts });
  }

  async getAccessToken(of: Beneficiary, isAside = false): Promise<BeneficiaryTokenResponse> {
    const { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC } = of;
    return orFail('Erro ao buscar token de acesso', async () => {
      const { body } = await CorvaneApiPlansFactory().request({
        method: 'post',
        url: this.routes.postBeneficary,
        body: { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC },
        isAside,
      });
      return tokenAnswer.read(body ?? {}, 'resposta');
    });
  }

  private async fetchPlans(isAside?: boolean): Promise<Plan[] | undefined> {
    const { body } = await CorvaneApiPlansFactory().request({
      method: 'get',
      url: this.routes.getPlans,
      isAside,
    });
    return plansAnswer.read(body, 'resposta').planos;
  }

  private async fetchBeneficiaries(nuContrato?: string, isAside?: boolean): Promise<Beneficiary[] | undefined> {
    const { body } = await CorvaneApiPlansFactory().request({
      method: 'get',
      url: this.routes.getBeneficiaries,
      params: { nuContrato },
      isAside,
    });
    const people = beneficiariesAnswer.read(body, 'resposta').beneficiarios;
    // The back end may leave out the contract's number, since it was asked for by it.
    for (const one of people ?? []) one.nuContrato ??= nuContrato;
    return people;
  }
}

async function orFail<Result>(message: string, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (cause) {
    throw new Error(message + (cause instanceof Error ? cause.message : String(cause)), { cause });
  }
}
