/*
 * Answers with the waiting period for each dental specialty after the first in the list, and with
 * the names and codes of the health specialties.
 */
import { dentalSpecialties, healthSpecialties } from '../data/care';
import { area } from '../frame/route';
import { beneficiaryRecord } from '../members/records';

export default area({
  access: {
    'GET /v1/booking-flow/odonto/grace-periods': ({ member }) => {
      // All rows share this one date. The first specialty yields two rows under one `cdGrupo`: a
      // code of 30 would give 30 and 31.
      const { dtCarenciaOdontoC } = beneficiaryRecord(member);
      // Several specialties belong to one group, whose name then comes more than once.
      return dentalSpecialties.slice(1).flatMap(({ code, name }, index) =>
        Array.from({ length: index === 0 ? 2 : 1 }, (_, place) => ({
          cdEspecialidade: Number(code) + place,
          cdGrupo: code,
          dsGrupo: name,
          dtCarencia: dtCarenciaOdontoC,
          flCobertura: 'S',
          qtDiasCarencia: 180,
        })),
      );
    },

    'GET /v1/booking-flow/health/specialties/specialties-localities': () => ({
      especialidades: healthSpecialties.map(({ code, name }) => ({ cdEspecialidade: code, dsEspecialidade: name })),
    }),
  },
});
