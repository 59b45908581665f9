import { useQuery } from '@tanstack/react-query';

import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { PlanTypes } from '@/core/vocabulary';

import { AwaitPeriodService, gracePeriods, specialtiesAnswer, type GracePeriodItem } from './AwaitPeriodService';

async function loadDental(): Promise<GracePeriodItem[]> {
  const groups = readAnswer(await new AwaitPeriodService().GetAwaitPeriod(), gracePeriods, 'grace periods', []);
  // Several specialties belong to one group.
  return groups.filter(({ dsGrupo }, index) => groups.findIndex((item) => item.dsGrupo === dsGrupo) === index);
}

/** The health specialties of one large city stand for all that the plan makes members wait for. */
async function loadHealth(): Promise<GracePeriodItem[]> {
  const answer = await new AwaitPeriodService().getSpecialities({ cdUf: 'CE', nmCidade: 'FORTALEZA' });
  const { especialidades } = readAnswer(answer, specialtiesAnswer, 'specialties', []);
  return especialidades.map(({ dsEspecialidade: dsGrupo }) => ({ dsGrupo }));
}

/** Loads the specialties under grace period in both segments, as far as the plan has them. */
export function useAwaitPeriod() {
  const { planType, selectedBeneficiary } = useAuth();
  const list = (segment: string, queryFn: typeof loadDental, enabled: boolean) => ({
    queryKey: ['await-period', selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato, segment],
    queryFn,
    enabled,
  });
  const health = useQuery(list('health', loadHealth, planType !== PlanTypes.ODONTO));
  const dental = useQuery(list('dental', loadDental, planType !== PlanTypes.HEALTH));
  const hasAnswer = health.isFetched || dental.isFetched;
  return { health, dental, isLoading: !hasAnswer };
}
export type SpecialtiesQuery = ReturnType<typeof useAwaitPeriod>['health'];
