import { makePdf } from '../data/pdf';
import { brazilianDay } from '../frame/dates';
import { documentAddress } from '../frame/pages';
import { answer, area, needs } from '../frame/route';
import type { MemberCall } from '../frame/route';
import { extractOf } from '../members/extracts';
import type { Member } from '../members/types';

/** Older months are documents only. */
const isDocumentOnly = ({ ano = '', mes = '' }: MemberCall['query']) => `${ano}-${mes}` < '2024-12';

const extractPdf = needs('ano mes contrato', ({ member, query: { ano, mes, contrato } }: MemberCall) =>
  contrato === member.code
    ? makePdf(`Extrato ${mes}/${ano}`, [`Contrato ${member.plan.contract}`, `Carteirinha ${contrato}`])
    : answer(403),
);

/** The regional operator's uses lie in the past for good: from April 2026 on its members have the common extract. */
const regionalUses = ({ code, person, plan }: Member) =>
  [
    { on: '2026-02-28', valor: 42.5, card: 0, classe: 'CONSULTA ELETIVA' },
    { on: '2026-03-01', valor: 18.25, card: 0, classe: 'EXAMES LABORATORIAIS' },
    { on: '2026-03-12T09:00:00', valor: 42.5, card: 1, classe: 'CONSULTA ELETIVA' },
    { on: '2026-03-31T22:30:00', valor: 120, card: 0, classe: 'PRONTO SOCORRO' },
  ].map(({ on, valor, card, classe }, index) => ({
    data: on,
    carteirinha: `${plan.accesses.credentialCodeTavernio}${card}`,
    nomeBeneficiario: card ? 'DAVI AMORIM CALDAS' : person.name,
    valor,
    classeProcedimento: classe,
    credenciado: { descricao: 'HOSPITAL REGIONAL DO VALE' },
    quantidade: 1,
    codigo: `${code}-${index}`,
  }));

const isRegional = ({ plan, person }: Member, userCode: unknown, birthDate: unknown) =>
  plan.accesses.flTavernioSaude === true &&
  plan.accesses.credentialCodeTavernio === userCode &&
  person.birthDate === birthDate;

const yearsAgo = (year: unknown) => Number(brazilianDay(new Date()).slice(-4)) - Number(year);
/** The latest statement is whole, the one before a document only for the first demo member; then there are none. */
const statementOf = ({ account }: Member, year: unknown) => {
  const years = yearsAgo(year);
  if (account.key === 'nothingYet' || years < 1 || years > 2) return undefined;
  return account.key === 'everyday' && years === 2 ? 'document' : 'whole';
};

export default area({
  access: {
    'GET /v2/co-participation-flow/co-participation': needs('ano mes', ({ member, query }) => {
      const holder = member.plan.members[0] ?? member;
      const extract = extractOf(member.plan, Number(query.ano), Number(query.mes));
      if (!extract && !isDocumentOnly(query)) return undefined;
      const beneficiaries = extract?.members.map(({ member: { code, person }, total, uses }) => ({
        cdUsuario: code,
        nmUsuario: person.name,
        nmSocialUsuario: person.socialName || undefined,
        valorTotalParticipacaoUsuario: total,
        vencimentos: [{ extratos: uses }],
      }));
      return {
        cpf: holder.person.cpf.replace(/(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4'),
        titular: holder.person.name,
        nmSocialTitular: holder.person.socialName || undefined,
        valorTotalParticipacao: extract?.total ?? '',
        matricula: member.plan.contract,
        // The holder is not always the first.
        beneficiarios: member.account.key === 'family' ? beneficiaries?.reverse() : (beneficiaries ?? []),
      };
    }),

    // The first generation: the member's own uses alone.
    'GET /v1/co-participation-flow/co-participation': needs('ano mes', ({ member, query }) => {
      const own = extractOf(member.plan, Number(query.ano), Number(query.mes))?.members.find(
        (entry) => entry.member === member,
      );
      if (!own) return undefined;
      return {
        contratos: [
          {
            nmUsuario: member.person.name,
            nmSocialUsuario: member.person.socialName,
            valorTotalParticipacao: own.total,
            vencimentos: [{ extratos: own.uses }],
          },
        ],
      };
    }),

    'GET /v1/co-participation-flow/co-participation/pdf': extractPdf,
    'GET /v2/co-participation-flow/co-participation/pdf': extractPdf,

    'GET /v1/my-payments-flow/co-participation/tavernio': ({ member, query }) => ({
      data: isRegional(member, query.userCode, query.birthDate) ? regionalUses(member) : [],
    }),

    'POST /v1/my-payments-flow/co-participation/tavernio-pdf': ({ member, body, headers }) =>
      isRegional(member, body.username, body.password)
        ? {
            content: {
              fileName: `extrato-${String(body.username)}`,
              url: documentAddress(headers.host, 'Extrato regional', `Carteirinha ${String(body.username)}`),
            },
          }
        : answer(404),

    'POST /v1/my-payments-flow/income': needs('ano', ({ member, body: { ano } }) => {
      const kind = statementOf(member, ano);
      if (!kind) return undefined;
      const { person, plan, code } = member;
      const amounts = plan.members.map((each) => ({ each, amount: 4800 + (Number(each.plan.contract) % 10000) }));
      const total = amounts.reduce((sum, { amount }) => sum + amount, 0);
      return {
        impostoDeRenda: [
          {
            dtEmissao: `28/02/${Number(ano) + 1}`,
            dsFonteRecebedora: 'SELVAN ASSISTENCIA MEDICA LTDA',
            nuCnpjFonteRecebedora: '12.345.678/0001-95',
            nmSocial: person.socialName,
            nmFontePagadora: person.name,
            dsEnderecoFontePagadora: 'RUA CARLOS VASCONCELOS, 482 - ALDEOTA - FORTALEZA/CE',
            nuCpfCnpjFontePagadora: ` ${person.cpf} `,
            cdUsuario: code,
            dsSituacaoUsuario: plan.cancelledOn ? 'CANCELADO' : 'ATIVO',
            nuValorTotalPago: kind === 'whole' ? total.toFixed(2) : '0.00',
            listaValoresPorBeneficiarios: amounts.map(({ each, amount }) => ({
              nmSocialBeneficiario: each.person.socialName,
              nmBeneficiario: each.person.name,
              dsTipoBeneficiario: each.holder ? 'TITULAR' : 'DEPENDENTE',
              nuVlNominalBeneficiario: kind === 'whole' ? amount.toFixed(2) : '0.00',
            })),
          },
        ],
      };
    }),

    'GET /v1/my-payments-flow/income/pdf': needs('dtExercicio', ({ member, query: { dtExercicio } }) =>
      statementOf(member, dtExercicio)
        ? makePdf(`Demonstrativo de IR ${dtExercicio}`, [`Contrato ${member.plan.contract}`])
        : answer(404),
    ),
  },
});
