import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

import type { ProcedureDetailsResponse, ReferralsQueryParams, ReferralsResponse } from './records';

export class MyReferralsService {
  routes = { getReferrals: '/v1/my-referrals/procedures', getProcedureDetails: '/v1/my-referrals/procedure' };

  /** On-going ones or those of the past, by the statuses asked for. */
  async getReferrals(query: ReferralsQueryParams): Promise<HttpResponse<ReferralsResponse>> {
    const params = { ...query };
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getReferrals, params });
  }

  async getProcedureDetails(cdSenha: string | number): Promise<HttpResponse<ProcedureDetailsResponse>> {
    const params = { cdSenha };
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getProcedureDetails, params });
  }
}
