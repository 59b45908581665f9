import type { Beneficiary, Plan } from '@/core/database';
import { CorvaneApiPlansFactory, CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import { BeneficiaryOfflineService } from '@/core/storage';

export interface ContactsResponse {
  contato?: {
    emails?: { email: string }[];
    telefones?: { telefone: string }[];
  };
}

export interface BeneficiaryTokenResponse {
  access_token: string;
  refresh_token: string;
  beneficiary: Beneficiary;
}

interface Options {
  /** After a sign-in with biometrics everything stored stays. */
  isBiometryAuthentication?: boolean;
}

/** Plans, beneficiaries and the tokens of one beneficiary, asked for with the login token. */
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

  /** After a good answer the stored plans are brought up to date and those no longer listed go. New ones are left to `registerPlan`. */
  async getAllPlansAndSaveDB({ isBiometryAuthentication }: Options = {}): Promise<Plan[] | undefined> {
    return orFail('Erro ao buscar e salvar planos no banco de dados', async () => {
      const plans = await this.fetchPlans();
      if (plans && !isBiometryAuthentication) await this.offline.refreshPlans(plans);
      return plans;
    });
  }

  async getAllBeneficiaries({ nuContrato }: { nuContrato?: string }): Promise<Beneficiary[] | undefined> {
    return orFail('Erro ao buscar beneficiários', () => this.fetchBeneficiaries(nuContrato));
  }

  /** Puts these beneficiaries in the place of all stored ones. */
  async saveBeneficiariesDB(beneficiaries: Beneficiary[]): Promise<void> {
    await orFail('Erro ao salvar beneficiários no banco de dados', () =>
      this.offline.replaceBeneficiaries(beneficiaries),
    );
  }

  /** After a good answer it takes the place of what was stored for this contract; other contracts keep their beneficiaries. */
  async getAllBeneficiariesAndSaveDB({
    nuContrato,
    options,
  }: {
    nuContrato?: string;
    options?: Options;
  }): Promise<Beneficiary[]> {
    return orFail('Erro ao buscar beneficiários e salvar no banco de dados: ', async () => {
      const answer = await this.fetchBeneficiaries(nuContrato);
      if (!answer) throw new Error('resposta sem beneficiários');
      const beneficiaries = answer.map(withTextCodes);
      if (options?.isBiometryAuthentication) {
        for (const beneficiary of beneficiaries) await this.offline.registerBeneficiary(beneficiary);
      } else {
        await this.offline.replaceBeneficiaries(beneficiaries, nuContrato);
      }
      return beneficiaries;
    });
  }

  async getContacts(): Promise<HttpResponse<ContactsResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getContacts });
  }

  /** The answer of a refused request comes back too, without tokens. */
  async getAccessToken(of: Beneficiary): Promise<BeneficiaryTokenResponse | undefined> {
    const { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC } = of;
    return orFail('Erro ao buscar token de acesso', async () => {
      const { body } = await CorvaneApiPlansFactory().request<BeneficiaryTokenResponse>({
        method: 'post',
        url: this.routes.postBeneficary,
        body: { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC },
      });
      return body;
    });
  }

  private async fetchPlans(): Promise<Plan[] | undefined> {
    const { body } = await CorvaneApiPlansFactory().request<{ planos?: Plan[] }>({
      method: 'get',
      url: this.routes.getPlans,
    });
    if (!body) throw new Error('sem resposta');
    return body.planos;
  }

  private async fetchBeneficiaries(nuContrato?: string): Promise<Beneficiary[] | undefined> {
    const { body } = await CorvaneApiPlansFactory().request<{ beneficiarios?: Beneficiary[] }>({
      method: 'get',
      url: this.routes.getBeneficiaries,
      params: { nuContrato },
    });
    if (!body) throw new Error('sem resposta');
    return body.beneficiarios;
  }
}

async function orFail<Result>(message: string, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (cause) {
    throw new Error(message + (cause instanceof Error ? cause.message : String(cause)), { cause });
  }
}

// The back end sends both codes now as text and now as numbers.
function withTextCodes(beneficiary: Beneficiary): Beneficiary {
  const { cdPessoaC, nuCpfC } = beneficiary;
  return {
    ...beneficiary,
    ...(cdPessoaC != null && { cdPessoaC: String(cdPessoaC) }),
    ...(nuCpfC != null && { nuCpfC: String(nuCpfC) }),
  };
}
