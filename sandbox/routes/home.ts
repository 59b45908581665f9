/*
 * Builds the body of the home screen from a member's appointments, bills and referrals, and serves
 * it alike under both versions of the address. The appointments still to come are split by kind,
 * each kind shaped by its own record maker.
 */
import { pageAddress } from '../frame/pages';
import { area, type MemberCall } from '../frame/route';
import { bills, billRecord } from '../members/bills';
import { consultationRecord, examRecord, surgeryRecord } from '../members/appointmentRecords';
import { book, isToCome, type Appointment } from '../members/book';
import { referrals } from '../members/referrals';

function home({ member, headers }: MemberCall) {
  // Filtered once here, so every list below leaves out the appointments that isToCome turns down.
  const toCome = book(member).filter(isToCome);
  const of = (kind: Appointment['kind']) => toCome.filter((entry) => entry.kind === kind);
  // A remote consultation is a plain consultation record plus the address of its room, built from
  // the host the request came to.
  const room = (entry: Appointment) => ({
    ...consultationRecord(entry),
    urlconsulta: pageAddress(headers.host, 'teleconsulta'),
  });
  const { plan, person } = member;
  return {
    agendamentosOdonto: of('odonto').map(consultationRecord),
    agendamentosSaude: of('saude').map(consultationRecord),
    agendamentosTeleconsulta: of('teleconsulta').map(room),
    agendamentosExames: of('exame').map((entry) => examRecord(entry, person.phone)),
    agendamentosCirurgicos: of('cirurgia').map(surgeryRecord),
    obrigacoesPendentes: bills(plan)
      .filter(({ status }) => status !== 'Pago')
      .map((bill) => billRecord(bill, headers.host)),
    flMeusEncaminhamentos: referrals(member).some(({ status }) => status === 'LIBERADO'),
  };
}

export default area({
  access: {
    'GET /v1/entry-flow/beneficiary/home': home,
    'GET /v2/entry-flow/beneficiary/home': home,
  },
});
