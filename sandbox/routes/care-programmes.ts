// The programmes for pregnant members and newborns, which some cities run.
import { findPlace } from '../data/places';
import { area, needs, type MemberCall } from '../frame/route';
import type { Member } from '../members/types';

const programmes: Record<string, string> = { FORTALEZA: 'MORVENTA', 'SÃO PAULO': 'ALBENIRA' };
const programmeAnswers = new WeakMap<Member, 'accepted' | 'declined'>();
const answerProgramme = (given: 'accepted' | 'declined') =>
  needs<MemberCall>('phoneNumber', ({ member }) => {
    programmeAnswers.set(member, given);
    return { sucesso: true };
  });

export default area({
  access: {
    'GET /v1/albenira/eligibility': needs('specialtyCode stateCode typeLocalName localName', ({ member, query }) => {
      const city = findPlace(query.localName, query.stateCode)?.city ?? '';
      const isEnrolled = member.account.key === 'family' && member.holder && programmes[city] === 'ALBENIRA';
      return {
        cidadePrograma: programmes[city] ?? null,
        especialidadePrograma: query.specialtyCode === '450',
        usuarioNoPrograma: isEnrolled,
        usuarioEmCaptacao: programmeAnswers.get(member) === 'accepted',
        usuarioNegativaPrograma: programmeAnswers.get(member) === 'declined',
      };
    }),
    'POST /v1/albenira/accept-program': answerProgramme('accepted'),
    'POST /v1/albenira/decline-program': answerProgramme('declined'),
  },
});
