import {
  amount,
  code,
  day,
  list,
  listOrNone,
  number,
  object,
  optional,
  text,
  withDefault,
  word,
  type ValueOf,
} from '@/core/fields';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter, ConvertTitleCase, formatPersonName, writeAmount } from '@/core/utils';

/** One use of a service, as its row tells it. */
export interface Use {
  service?: string;
  name: string;
  details: string[];
  price?: string;
  attendance?: string;
}

/** What one member used in a month. */
export interface MemberUses {
  card?: string;
  name: string;
  civilName?: string;
  total?: string;
  uses: Use[];
}

/** A month's co-participation, whichever back end told it. */
export interface Extract {
  members: MemberUses[];
  /** The total of the whole contract. */
  total?: string;
  holder?: { name: string; socialName: string; registration?: string; cpf?: string };
}

const use = object({
  servico: optional(word),
  procedimentoRealizado: optional(text),
  nomePrestador: optional(text),
  qtAutorizado: optional(number),
  cdRegiao: optional(text),
  cdFace: optional(text),
  dataEvento: optional(day),
  dataEventoFim: optional(day),
  valorParticipacao: optional(code),
  tipoAtendimento: optional(text),
});
const member = {
  nmUsuario: withDefault(text, ''),
  nmSocialUsuario: withDefault(text, ''),
  vencimentos: withDefault(list(object({ extratos: listOrNone(use) })), []),
};
export const ownAnswer = object({
  cpf: optional(text),
  titular: withDefault(text, ''),
  nmSocialTitular: withDefault(text, ''),
  valorTotalParticipacao: optional(code),
  matricula: optional(text),
  beneficiarios: listOrNone(
    object({ ...member, cdUsuario: optional(text), valorTotalParticipacaoUsuario: optional(code) }),
  ),
});
/** The first generation of the extract: the member's own uses. */
export const firstAnswer = object({
  contratos: listOrNone(object({ ...member, valorTotalParticipacao: optional(code) })),
});
export const regionalAnswer = object({
  data: listOrNone(
    object({
      data: day,
      carteirinha: withDefault(text, ''),
      nomeBeneficiario: withDefault(text, ''),
      valor: withDefault(amount, 0),
      classeProcedimento: optional(text),
      credenciado: optional(object({ descricao: optional(text) })),
      quantidade: optional(number),
    }),
  ),
});

const isFilled = (line: string | false | undefined): line is string => Boolean(line);
const labelled = (label: string, value?: string | number) =>
  value !== undefined && value !== '' && `${label}: ${value}`;

/** Most come written: "R$ 12,50". */
const priceOf = (value?: string | number) => (typeof value === 'number' ? writeAmount(Math.round(value * 100)) : value);

function readUse(given: ValueOf<typeof use>): Use {
  const { servico, dataEvento, dataEventoFim, qtAutorizado } = given;
  const isDental = servico === 'ODONTO';
  const days =
    dataEventoFim && !isDental
      ? [labelled(t('MY_FINANCIAL.START_DATE'), dataEvento), labelled(t('MY_FINANCIAL.FINAL_DATE'), dataEventoFim)]
      : [dataEvento];
  return {
    service: servico,
    name: capitalizeOnlyFirstLetter(given.procedimentoRealizado),
    details: [
      capitalizeOnlyFirstLetter(given.nomePrestador),
      !isDental && labelled(t('MY_FINANCIAL.QUANTITY'), qtAutorizado),
      labelled(t('MY_FINANCIAL.DENTIST_REGION'), given.cdRegiao),
      labelled(t('MY_FINANCIAL.DENTIST_FACE'), given.cdFace),
      ...days,
    ].filter(isFilled),
    price: priceOf(given.valorParticipacao),
    attendance: given.tipoAtendimento,
  };
}

/** The holder comes first: by the card, or else by the name. */
export function ownExtract(answer: ValueOf<typeof ownAnswer>, holderCard?: string): Extract {
  const { titular, beneficiarios } = answer;
  const rank = ({ cdUsuario, nmUsuario }: (typeof beneficiarios)[number]) =>
    holderCard && cdUsuario === holderCard ? 0 : nmUsuario === titular ? 1 : 2;
  return {
    holder: {
      name: formatPersonName(titular),
      socialName: formatPersonName(answer.nmSocialTitular),
      registration: answer.matricula,
      cpf: answer.cpf,
    },
    total: priceOf(answer.valorTotalParticipacao),
    members: [...beneficiarios]
      .sort((a, b) => rank(a) - rank(b))
      .map(({ cdUsuario, nmUsuario, nmSocialUsuario, valorTotalParticipacaoUsuario, vencimentos }) => ({
        card: cdUsuario,
        name: formatPersonName(nmSocialUsuario) || formatPersonName(nmUsuario),
        total: priceOf(valorTotalParticipacaoUsuario),
        uses: vencimentos[0]?.extratos.map(readUse) ?? [],
      })),
  };
}

const services: Partial<Record<string, 'DENTAL' | 'EXAM' | 'TELECONSULTATION'>> = {
  ODONTO: 'DENTAL',
  EXAME: 'EXAM',
  TELECONSULTA: 'TELECONSULTATION',
};

export function firstExtract({ contratos: [contract] }: ValueOf<typeof firstAnswer>): Extract {
  if (!contract) return { members: [] };
  const { nmUsuario, nmSocialUsuario, valorTotalParticipacao, vencimentos } = contract;
  return {
    members: [
      {
        name: ConvertTitleCase(nmSocialUsuario),
        civilName: nmSocialUsuario && ConvertTitleCase(nmUsuario),
        total: priceOf(valorTotalParticipacao),
        uses: (vencimentos[0]?.extratos ?? []).map((given) => ({
          service: given.servico,
          name: t(`MY_FINANCIAL.SERVICES.${services[given.servico ?? ''] ?? 'CONSULTATION'}`),
          details: [given.procedimentoRealizado, given.dataEvento].filter(isFilled),
          price: priceOf(given.valorParticipacao),
        })),
      },
    ],
  };
}

const reais = (uses: readonly { valor: number }[]) =>
  writeAmount(uses.reduce((cents, { valor }) => cents + Math.round(valor * 100), 0));

/** The regional operator tells all months at once: those uses of the month, by card. `month` is "MM/yyyy". */
export function regionalExtract({ data }: ValueOf<typeof regionalAnswer>, month: string): Extract {
  const uses = data.filter((one) => one.data.slice(3) === month);
  const cards = [...new Set(uses.map(({ carteirinha }) => carteirinha))];
  return {
    total: reais(uses),
    members: cards.map((card) => {
      const own = uses.filter(({ carteirinha }) => carteirinha === card);
      return {
        card,
        name: ConvertTitleCase(own[0]?.nomeBeneficiario),
        total: reais(own),
        uses: own.map(({ classeProcedimento, credenciado, quantidade, valor }) => ({
          name: ConvertTitleCase(classeProcedimento),
          details: [ConvertTitleCase(credenciado?.descricao), labelled(t('MY_FINANCIAL.QUANTITY'), quantidade)].filter(
            isFilled,
          ),
          price: reais([{ valor }]),
        })),
      };
    }),
  };
}

export const hasUses = ({ members }: Extract) => members.some(({ uses }) => uses.length > 0);
