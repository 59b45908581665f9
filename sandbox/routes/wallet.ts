import { pageAddress } from '../frame/pages';
import { area } from '../frame/route';
import { cancelledOn, joinedOn, nationalCard, registration } from '../members/records';
import type { Member } from '../members/types';

/** The plan lines and their card numbers; a plan without a line of its own has the usual card. */
const cardModels = {
  '': [6, 'PLAVO'],
  ZANTORA: [5, 'ZANTORA'],
  ORBELLE: [7, 'ORBELLE'],
  VELMIRIA: [8, 'VELMIRIA'],
} as const;

const segments = {
  SAUDE: 'AMBULATORIAL + HOSPITALAR COM OBSTETRÍCIA',
  ODONTO: 'ODONTOLÓGICO',
  'SAUDE+ODONTO': 'AMBULATORIAL + HOSPITALAR + ODONTOLÓGICO',
};

const masked = (ans: string) => ans.replace(/^(\d{3})(\d{3})(\d{2})(\d)$/, '$1.$2/$3-$4');

function card(member: Member) {
  const { person, plan } = member;
  const [model, line] = plan.familyDoctor ? ([3, 'DOTARE'] as const) : cardModels[plan.line];
  const ans = registration(plan);
  const hasHospital = plan.segment !== 'ODONTO';
  return {
    logoCarteirinha: 'selvan',
    nmUsuarioC: person.name,
    cdUsuarioC: member.code,
    dtNascimentoUsuarioC: person.birthDate,
    nuCNS: String(nationalCard(member)),
    dtAdesaoC: joinedOn,
    dtCpt: 'NAO HA',
    nomeEmpresa: plan.company || 'CONTRATO INDIVIDUAL',
    nuMatriculaEmpresa: plan.company ? person.code.slice(-5) : '',
    nmPlano: plan.name,
    redePlano: hasHospital ? 'REDE PREFERENCIAL NORDESTE' : 'REDE ODONTOLÓGICA NACIONAL',
    segmentacaoPlano: plan.hospitalOnly ? 'HOSPITALAR SEM OBSTETRÍCIA' : segments[plan.segment],
    tipoAcomodacaoPlano: hasHospital ? (plan.line ? 'APARTAMENTO' : 'ENFERMARIA') : 'SEM ACOMODACAO',
    registroPlanoAns: masked(ans),
    registroPlanoAnsOdonto: plan.segment === 'SAUDE' ? '' : '455870064',
    cdOperadora: '14',
    nmOpeContratada: 'SELVAN ASSISTÊNCIA MÉDICA LTDA',
    flPlanoIntegrado: false,
    nomePlano: plan.name,
    tipoUsuarioC: member.holder ? 'TITULAR' : 'DEPENDENTE',
    nmSocialUsuario: person.socialName || undefined,
    nmSocialUsuarioC: person.socialName || undefined,
    cdModeloCarteira: String(model),
    dsModelo: line,
    corModelo: '',
    registroAnsSemMascara: ans,
    redeCarteirinha: hasHospital ? 'PREFERENCIAL' : 'NACIONAL',
    statusBeneficiario: cancelledOn(member) ? 'CANCELADO' : 'ATIVO',
  };
}

// An empty archive stands for the signed pass, which only the operator can make.
const emptyArchive = Buffer.from(`PK\x05\x06${'\0'.repeat(18)}`, 'latin1').toString('base64');

export default area({
  access: {
    // The cards of this one person over all plans, whatever `cdPessoa` says.
    'GET /v1/wallet-flow/wallet': ({ member, state }) => {
      const cards = state.members
        .filter(({ person, hasCard }) => hasCard && person.code === member.person.code)
        .map(card);
      return cards.length > 0 ? cards : undefined;
    },
    'POST /v1/wallet-flow/android': ({ headers }) => ({
      content: { saveUrl: pageAddress(headers.host, 'carteira-digital') },
    }),
    'POST /v1/wallet-flow/ios': () => ({ content: { fileBase64: emptyArchive } }),
  },
});
