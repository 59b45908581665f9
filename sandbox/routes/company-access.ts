// Whether the company that pays the plan may see a member's data. Every member answers for themselves.
import { answer, area, needs, type MemberCall } from '../frame/route';

const unknown = () => answer(422, { detail: 'Beneficiário desconhecido.' });

export default area({
  access: {
    'GET /v1/company-authorization/status-flag': needs('userCode', ({ member, query }: MemberCall) => {
      if (query.userCode !== member.code || !member.plan.hiring.includes('EMPRESARIAL')) return unknown();
      return { habilitado: member.companyAccess };
    }),
    'POST /v1/company-authorization/enable': needs('userCode enable', ({ member, body }: MemberCall) => {
      if (body.userCode !== member.code || typeof body.enable !== 'boolean') return unknown();
      member.companyAccess = body.enable;
      return undefined;
    }),
  },
});
