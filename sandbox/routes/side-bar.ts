import { answer, area } from '../frame/route';
import { beneficiaryRecord, cancelledOn } from '../members/records';
import type { Accesses, Member } from '../members/types';

function accessesOf({ plan, person }: Member): Accesses {
  const health = plan.segment !== 'ODONTO';
  const dental = plan.segment !== 'SAUDE';
  const individual = plan.hiring.includes('INDIVIDUAL');
  return {
    odonto: dental,
    exame: health,
    health,
    financial: individual,
    refund: false,
    authorizationRequest: true,
    incomeTaxEmploy: !individual,
    accessElectronicBill: person.hasDigitalInvoice,
    ppoProduct: false,
    flQuillarn: false,
    flTavernioSaude: false,
    credentialCodeTavernio: '',
    hasBenefits: false,
    hasFranchise: dental,
    dotareProductBeneficiary: false,
    accessConcierge: false,
    ...plan.accesses,
  };
}

export default area({
  access: {
    'GET /v1/entry-flow/beneficiary/sidebar': ({ member }) => {
      const { plan } = member;
      const costs = plan.operationalCosts;
      return {
        beneficiary: { ...beneficiaryRecord(member), dataCancelamento: cancelledOn(member) },
        sideBar: {
          flUsuarioInadimplente: plan.inDefault,
          flPlanoSomenteHospitalar: plan.hospitalOnly,
          ...(costs && {
            ctOperacional: {
              cdEmpresa: costs.company,
              ativo: costs.mayBook,
              exigeSenha: costs.password !== '',
              mensagem: costs.message,
              permitirMarcacao: costs.mayBook,
            },
          }),
          nmTitularContrato: plan.members[0]?.person.name ?? '',
          flAlbenira: false,
          flTessaly: false,
          flMedicoFamilia: plan.familyDoctor,
          flPad: false,
          flAdministradora: plan.viaAdministrator,
        },
        accesses: accessesOf(member),
      };
    },

    'POST /v1/entry-flow/beneficiary/operational-costs/password': ({ member, body }) => {
      const costs = member.plan.operationalCosts;
      if (costs?.company === body.cdEmpresa && costs?.password === body.nuSenha) return { sucesso: true };
      return answer(403, { detail: 'Senha incorreta. Confira com o RH da sua empresa e tente de novo.' });
    },
  },
});
