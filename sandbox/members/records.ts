// The back end's own records of plans and beneficiaries: the app joins them by name, so they are made in one place.
import { brazilianDay, inDays, readDay } from '../frame/dates';
import type { Member, Plan } from './types';

export function ageOf({ person }: Member): number {
  const born = readDay(person.birthDate);
  if (!born) return 0;
  const [now, then] = [brazilianDay(new Date()), person.birthDate].map((day) => day.split('/').reverse().join(''));
  return Math.floor((Number(now) - Number(then)) / 10000);
}

export const joinedOn = '10/03/2019';

/** Waiting times start anew with a change of plan, as some members made it lately. */
function graceOf(member: Member) {
  const isWaiting =
    ['everyday', 'dentalOnly', 'severalPlans', 'notSignedUp'].includes(member.account.key) && !cancelledOn(member);
  return {
    dtCarenciaC: isWaiting ? brazilianDay(inDays(20)) : '06/09/2019',
    dtCarenciaOdontoC: isWaiting ? brazilianDay(inDays(40)) : '06/09/2019',
  };
}

export const cancelledOn = (member: Member) => member.cancelledOn || member.plan.cancelledOn;

export function planRecord(plan: Plan, viewer: Member) {
  const holder = plan.members[0] ?? viewer;
  return {
    nuContrato: plan.contract,
    nmPlano: plan.name,
    nmUsuario: viewer.person.name,
    nmUsuarioC: holder.person.name,
    nmSocialUsuario: viewer.person.socialName || undefined,
    tipoPlanoC: plan.segment,
    statusBeneficiarioLogado: cancelledOn(viewer) ? 'CANCELADO' : 'ATIVO',
    dtCancelamento: plan.cancelledOn,
    dataCancelamento: plan.cancelledOn,
    titularSemDireito: !plan.holderHasRights,
    acessoSuspenso: plan.suspended,
  };
}

export function beneficiaryRecord(member: Member) {
  const { person, plan } = member;
  const cancelled = cancelledOn(member);
  return {
    nmUsuarioC: person.name,
    nmUsuario: person.name,
    nmSocialUsuarioC: person.socialName || undefined,
    cdUsuarioC: member.code,
    cdPessoaC: person.code,
    nuContrato: plan.contract,
    nuContratoC: plan.contract,
    nuCpfC: person.cpf,
    nuCNS: nationalCard(member),
    idadeC: ageOf(member),
    flSexoUsuario: person.sex,
    flSexoUsuarioC: person.sex,
    tipoUsuarioC: member.holder ? 'TITULAR' : 'DEPENDENTE',
    tipoPlanoC: plan.segment,
    nmPlano: plan.name,
    nuRegistroPlano: registration(plan),
    tipoContratacao: plan.hiring,
    ...graceOf(member),
    dtNascimentoUsuarioC: person.birthDate,
    dtAdesao: joinedOn,
    dtAdesaoC: joinedOn,
    flTitularSemDireito: member.holder && !plan.holderHasRights,
    dataCancelamento: cancelled,
    dtCancelamento: cancelled,
    dtCancelamentoC: cancelled,
    dsStatusUsuario: cancelled ? 'CANCELADO' : 'ATIVO',
  };
}

/** The plan's number at the regulator: the same for all contracts of one product. */
export const registration = ({ segment, hospitalOnly }: Plan) =>
  hospitalOnly ? '483920181' : { SAUDE: '476310167', ODONTO: '455870064', 'SAUDE+ODONTO': '481250174' }[segment];

export const nationalCard = ({ person }: Member) => 700000000000000 + Number(person.code) * 1009;
