import { brazilianMinute, inDays } from '../frame/dates';
import { pageAddress } from '../frame/pages';
import { area } from '../frame/route';
import { stayCode } from '../members/exams';
import type { Member } from '../members/types';

const isInHospital = ({ account, holder }: Member) =>
  ['inHospital', 'inHospitalWithoutData'].includes(account.key) && holder;

export default area({
  access: {
    'GET /v1/concierge/my-hospitalization/hospitalized': ({ member }) => {
      if (!isInHospital(member)) return undefined;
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
  },
});
