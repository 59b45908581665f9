import { CorvaneApiSignedInFactory, wordsIn } from '@/core/http';
import { done, refused, unexpected, type Outcomes } from '@/core/query';

import { getOperationalCosts } from './getOperationalCosts';

/** Asks whether this is the password of the member's company. */
export async function sendCompanyPassword(password: string) {
  const { cdEmpresa = '' } = await getOperationalCosts();
  return CorvaneApiSignedInFactory().request({
    method: 'post',
    url: '/v1/entry-flow/beneficiary/operational-costs/password',
    body: { cdEmpresa, nuSenha: password },
    // Each one that is sent may count as an attempt.
    once: true,
  });
}

const refusal: Outcomes<unknown, never>['other'] = ({ body }) => {
  const reason = wordsIn(body);
  return reason ? refused(reason) : unexpected();
};

/** The company's own words stand under the field; a refusal without any is no silence. */
export const passwordOutcomes: Outcomes<unknown, true> = {
  200: () => done(true),
  400: refusal,
  403: refusal,
  422: refusal,
  other: () => unexpected(),
};
