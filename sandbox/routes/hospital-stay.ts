/*
 * Answers for a member's stay in hospital: the stay itself, the lists of what was written down,
 * the opinions, and the log of accesses. The account key and the holder flag decide what a member
 * gets, through two checks of different width. The lists are made up once, when the module loads,
 * and go through one shared pager. The stay's code ties the routes together: the first one hands
 * it out and the logging one expects it back.
 */
import { plain } from '../data/places';
import { brazilianDay, brazilianMinute, inDays } from '../frame/dates';
import { pageAddress } from '../frame/pages';
import { answer, area, listed, refuse, text, type MemberCall } from '../frame/route';
import { stayCode } from '../members/exams';
import type { Member } from '../members/types';

/**
 * Wider than hasRecords: it also takes the account whose stay is known but has no records. In both
 * checks the member must be the holder.
 */
const isInHospital = ({ account, holder }: Member) =>
  ['inHospital', 'inHospitalWithoutData'].includes(account.key) && holder;

const hasRecords = ({ account, holder }: Member) => account.key === 'inHospital' && holder;

const doctors = ['ANA BEATRIZ LIMA', 'RUI BASTOS', 'CARLOS LIMA', 'HELENA PRADO', 'JOANA LIMA REIS', 'PEDRO NUNES'];
/**
 * Goes round the names, so any index from 0 up finds one: index 7 gives the second, RUI BASTOS.
 */
const doctor = (index: number) => doctors[index % doctors.length] ?? '';
/** The newest first, some hours apart. */
const before = (index: number) => {
  // Three moments a day, two hours apart: index 0 is today at 08:20, 1 is 06:20, 2 is 04:20, and 3
  // is yesterday at 08:20.
  const moment = inDays(-Math.floor(index / 3), { hour: 8 - 2 * (index % 3), minute: 20 });
  // Counts on brazilianMinute writing the day, one blank and then the time.
  const [day = '', time = ''] = brazilianMinute(moment).split(' ');
  return { day, time };
};

/**
 * Twelve visits by six doctors, so each doctor comes twice. Odd indexes give the bare number and
 * even ones put CRM before it; as six is even, a doctor keeps the same number and form both times,
 * such as 12346 for indexes 1 and 7.
 */
const visits = Array.from({ length: 12 }, (_, index) => ({
  doctorName: doctor(index),
  crm: index % 2 ? String(12345 + (index % doctors.length)) : `CRM ${12345 + (index % doctors.length)}`,
  visitDate: `${before(index).day} ${before(index).time}`,
}));

/**
 * The quantities include a zero on purpose of variety: readers of this list must tell 0 from a
 * missing value.
 */
const procedures = [
  ['FISIOTERAPIA RESPIRATORIA', 0],
  ['CURATIVO CIRURGICO', 3],
  ['FISIOTERAPIA MOTORA', 12],
  ['ACESSO VENOSO', 1],
  ['NEBULIZACAO', 6],
  ['SONDAGEM VESICAL', 1],
  ['AVALIACAO NUTRICIONAL', 2],
].map(([procedureName, procedureQuantity], index) => ({
  procedureName,
  procedureQuantity,
  requestingDoctorName: doctor(index),
  prescriptionDate: before(index).day,
  prescriptionTime: before(index).time,
  serviceCode: 9100 + index,
}));

const prescriptions = [
  ['DIPIRONA SODICA', '1 AMPOLA', '6/6 horas'],
  ['OMEPRAZOL', '40 MG', '24/24 horas'],
  ['CEFTRIAXONA', '1 G', '12/12 horas'],
  ['ENOXAPARINA', '40 MG', '24/24 horas'],
  ['ONDANSETRONA', '8 MG', '8/8 horas'],
  ['SORO FISIOLOGICO', '500 ML', '8/8 horas'],
].map(([medicationName, dosage, frequency], index) => ({
  medicationName,
  dosage,
  frequency,
  prescriptionDate: before(index).day,
  prescriptionTime: before(index).time,
}));

/**
 * The type hangs on the position: 6, 7 and 11 are the X-ray, the ultrasound and the tomography.
 * Moving or inserting a name means changing these indexes too.
 */
const exams = [
  'HEMOGRAMA COMPLETO',
  'GLICEMIA DE JEJUM',
  'UREIA',
  'CREATININA',
  'SODIO',
  'POTASSIO',
  'RX DE TORAX',
  'ULTRASSONOGRAFIA DE ABDOMEN TOTAL',
  'GASOMETRIA ARTERIAL',
  'PROTEINA C REATIVA',
  'URINA TIPO I',
  'TOMOGRAFIA DE TORAX',
].map((examDescription, index) => ({
  examDescription,
  examType: [6, 7, 11].includes(index) ? 'I' : 'L',
  requestingDoctorName: doctor(index),
  requestDate: before(index).day,
  requestTime: before(index).time,
}));

/** A page of what the hospital has written down; the search ignores case and accents. */
const paged =
  <Item extends object>(items: Item[], searched: keyof Item, parameter: string) =>
  ({ member, query }: MemberCall) => {
    const [page, size] = [Number(query.page), Number(query.size)];
    // Pages count from 1, so 0 is refused along with anything that is not a number. The search
    // parameter must be there, but it may be empty.
    if (!page || !size || query[parameter] === undefined) return answer(400, { detail: 'Falta a página ou a busca.' });
    // A member without records gets an empty result here, not a refusal.
    const found = hasRecords(member)
      ? items.filter((item) => plain(String(item[searched])).includes(plain(query[parameter])))
      : [];
    // Page 3 of size 5 over the twelve visits cuts from 10 to 15 and holds the last two. The total
    // counts all matches, not just this page, and goes out as text.
    return listed(found.slice((page - 1) * size, page * size), (content) => ({
      content,
      totalElements: String(found.length),
    }));
  };

/**
 * An access is logged with 204 only if the holder is in hospital, the reference equals the stay's
 * code as text, and the action is a single digit from 1 to 8; otherwise the answer is 422.
 */
export default area({
  access: {
    'GET /v1/concierge/my-hospitalization/hospitalized': ({ member }) => {
      if (!isInHospital(member)) return undefined;
      // Without data the stay still shows its bed and patient, but the concierge is off and the
      // discharge time is an empty text.
      const isKnown = member.account.key === 'inHospital';
      return {
        memberCode: member.code,
        content: [
          {
            serviceCode: stayCode(member),
            legalProviderName: 'HOSPITAL SELVAN LESTE',
            conciergeEnabled: isKnown,
            dischargePlanTherapeuticDateTime: isKnown ? brazilianMinute(inDays(2, { hour: 11 })) : '',
            patientName: member.person.name,
            birthDate: member.person.birthDate,
            stationName: 'POSTO 4 - CLÍNICA MÉDICA',
            bedName: '412 B',
          },
        ],
      };
    },
    'GET /v1/concierge/my-hospitalization/link': ({ headers }) => ({
      content: [{ url: pageAddress(headers.host, 'concierge') }],
    }),

    'GET /v1/concierge/my-hospitalization/visitors-list': paged(visits, 'doctorName', 'doctor-name'),
    'GET /v1/concierge/my-hospitalization/procedures-list': paged(procedures, 'procedureName', 'procedure-name'),
    'GET /v1/concierge/my-hospitalization/prescriptions-list': paged(
      prescriptions,
      'medicationName',
      'medication-name',
    ),
    'GET /v1/concierge/my-hospitalization/exams-list': paged(exams, 'examDescription', 'exam-description'),
    'GET /v1/concierge/my-hospitalization/opinions-list': ({ member }) =>
      hasRecords(member)
        ? {
            content: [
              { specialtyName: 'CARDIOLOGIA', opinionDate: brazilianDay(inDays(0)), opinionTime: '07:40' },
              { specialtyName: 'INFECTOLOGIA', opinionDate: brazilianDay(inDays(-1)), opinionTime: '16:05' },
            ],
          }
        : undefined,

    'POST /v1/concierge/logging-access/beneficiary': ({ member, body }) =>
      isInHospital(member) &&
      text(body.accessReference) === String(stayCode(member)) &&
      /^[1-8]$/.test(text(body.actionType))
        ? answer(204)
        : refuse(422, 'Internação não encontrada.'),
  },
});
