import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** Texts; a digit that the bank does not use is empty. */
export interface BeneficiaryBankBody {
  /** The bank's code. */
  bank: string;
  agency: string;
  agencyDigit: string;
  account: string;
  accountDigit: string;
}

/** Why the back end does not take the account, in words for the member. */
interface Refusal {
  detail?: unknown;
}

/** The account into which reimbursements are paid. */
export class BankAccountService {
  routes = {
    beneficiaryBank: '/v1/refund-flow/beneficiary-bank',
    banks: '/v1/refund-flow/banks',
  };

  /** 204 when there is none. */
  getBeneficiaryBankData(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.beneficiaryBank });
  }

  getBankingInstitutions(params: { search: string; limit: number; page: number }): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.banks, params });
  }

  createBeneficiaryBankData(body: BeneficiaryBankBody): Promise<HttpResponse<Refusal>> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.beneficiaryBank, body, once: true });
  }

  putBeneficiaryBankData(body: BeneficiaryBankBody): Promise<HttpResponse<Refusal>> {
    return CorvaneApiSignedInFactory().request({ method: 'put', url: this.routes.beneficiaryBank, body, once: true });
  }
}
