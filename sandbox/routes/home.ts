import { brazilianTime, brazilianTimeWithZone, isoTime } from '../frame/dates';
import { pageAddress } from '../frame/pages';
import { area, type MemberCall } from '../frame/route';
import { bills, billRecord } from '../members/bills';
import { book, isToCome, type Appointment } from '../members/book';

const place = ({ clinic }: Appointment) => ({
  tipoLogradouro: clinic.kind,
  logradouro: clinic.street,
  numero: clinic.number,
  complemento: clinic.complement,
  bairro: clinic.neighbourhood,
  nmCidade: clinic.city,
  cdUf: clinic.state,
  pontoReferencia: clinic.reference,
});

const people = ({ professional, clinic }: Appointment) => ({
  nmPrestadorFisico: professional,
  nmPrestadorJuridico: clinic.name,
});

const consultationRecord = (entry: Appointment) => ({
  nuConsulta: entry.number,
  nuProtocolo: entry.protocol,
  dtConsulta: entry.kind === 'teleconsulta' ? brazilianTimeWithZone(entry.at) : brazilianTime(entry.at),
  cdEspecialidade: entry.code,
  dsEspecialidade: entry.name,
  cdSubEspecialidade: entry.part?.code ?? '0',
  dsSubEspecialidade: entry.part?.name ?? '',
  ...people(entry),
  tipoConsulta: entry.kind,
  confirmado: entry.isConfirmed ? 'Sim' : 'Não',
  telemedicina: entry.kind === 'teleconsulta' ? 'S' : 'N',
  urlconsulta: '',
  appointmentIdPublic: `ag-${entry.number}`,
  ...place(entry),
  nuTelefone: entry.clinic.phones,
  ...(entry.kind === 'odonto' && { dsRecomendacoes: entry.advice }),
  flExecutaSessao: entry.hasSessions,
});

const examRecord = (entry: Appointment, phone: string) => ({
  nuExame: entry.number,
  nuProtocolo: entry.protocol,
  dtExameMarcado: brazilianTime(entry.at),
  cdTipoExame: entry.code,
  nmTipoExame: entry.name,
  tipoConsulta: 'exame',
  dsDescricao: entry.advice,
  ...people(entry),
  dsEnderecoPrestadorJuridico: [
    `${entry.clinic.kind} ${entry.clinic.street}, ${entry.clinic.number}`,
    entry.clinic.complement,
    entry.clinic.neighbourhood,
    `${entry.clinic.city}/${entry.clinic.state}`,
  ]
    .filter(Boolean)
    .join(' - '),
  flConfirmado: entry.isConfirmed ? 'S' : 'N',
  senhaExame: entry.password,
  telefone: entry.phone ?? phone,
});

const surgeryRecord = (entry: Appointment) => ({
  nuConsulta: entry.number,
  nmCirurgia: entry.name,
  nuEspecialidade: Number(entry.code),
  dtConsulta: isoTime(entry.at),
  ...people(entry),
  confirmado: entry.isConfirmed,
  status: 1,
  ...place(entry),
});

function home({ member, headers }: MemberCall) {
  const toCome = book(member).filter(isToCome);
  const of = (kind: Appointment['kind']) => toCome.filter((entry) => entry.kind === kind);
  const room = (entry: Appointment) => ({
    ...consultationRecord(entry),
    urlconsulta: pageAddress(headers.host, 'teleconsulta'),
  });
  const { plan, person, account } = member;
  return {
    agendamentosOdonto: of('odonto').map(consultationRecord),
    agendamentosSaude: of('saude').map(consultationRecord),
    agendamentosTeleconsulta: of('teleconsulta').map(room),
    agendamentosExames: of('exame').map((entry) => examRecord(entry, person.phone)),
    agendamentosCirurgicos: of('cirurgia').map(surgeryRecord),
    obrigacoesPendentes: bills(plan)
      .filter(({ status }) => status !== 'Pago')
      .map((bill) => billRecord(bill, headers.host)),
    flMeusEncaminhamentos: account.key === 'everyday',
  };
}

export default area({
  access: {
    'GET /v1/entry-flow/beneficiary/home': home,
    'GET /v2/entry-flow/beneficiary/home': home,
  },
});
