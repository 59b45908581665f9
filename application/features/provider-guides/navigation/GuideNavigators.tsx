import { useState, type ComponentType } from 'react';

import { session } from '@/core/session';
import type { FlowStep } from '@/design-system';
import { FavoriteLocationsScreen, NewAddressScreen, type GuideLocation } from '@/features/addresses';
import { LocationNavigator } from '@/features/location';
import { PlanBeneficiary, TypePlanBeneficiaryFlow, type PlanBeneficiaryParams } from '@/features/plans';
import { MedicalGuideSelectProcedure, type GuideOpening } from '@/features/procedure-search';
import { carried } from '@/navigation/carried';

import { FranchiseTable } from '../co-payment/FranchiseTable';
import { dentalGuide } from '../dental/dentalGuide';
import type { GuideDefinition, GuideStep } from '../guide/definition';
import { ResultsStep } from '../guide/results/ResultsStep';
import { DistrictStep } from '../guide/steps/DistrictStep';
import { EntryStep } from '../guide/steps/EntryStep';
import { NeighborhoodsStep } from '../guide/steps/NeighborhoodsStep';
import { PlaceStep } from '../guide/steps/PlaceStep';
import { ServiceStep } from '../guide/steps/ServiceStep';
import { SpecialtyStep } from '../guide/steps/SpecialtyStep';
import { UnitTypeStep } from '../guide/steps/UnitTypeStep';
import { guideFlow, useGuideOperations, type GuideState } from '../guide/store';
import { medicalGuide } from '../medical/medicalGuide';

function FavoritesStep() {
  const { setPlace } = useGuideOperations();
  const take = ({ neighborhoods, ...place }: GuideLocation) =>
    setPlace({ ...place, neighborhoods: neighborhoods.map((district) => ({ district })) });
  return <FavoriteLocationsScreen setLocationData={take} />;
}

function ProcedureStep() {
  return <MedicalGuideSelectProcedure setSelectedProcedure={useGuideOperations().setProcedure} />;
}

const anybody: PlanBeneficiaryParams = { typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow };
/** Only who can still use the dental network. */
const served: PlanBeneficiaryParams = { ...anybody, hideCanceledBeneficiary: true, hideWithoutdBeneficiary: true };

type Step = FlowStep<GuideState>;
const step = (Screen: ComponentType<never>, more: Omit<Step, 'Screen'> = {}): Step => ({
  Screen: Screen as ComponentType,
  ...more,
});
const steps: Record<GuideStep, Step> = {
  place: step(PlaceStep),
  favorites: step(FavoritesStep),
  newAddress: step(NewAddressScreen),
  cities: step(LocationNavigator),
  // Another city is chosen above the old one, which stays until the new one is confirmed.
  neighborhoods: step(NeighborhoodsStep, {
    getId: ({ params }) => (params as { placeRequest?: string } | undefined)?.placeRequest,
  }),
  service: step(ServiceStep, { needs: 'place' }),
  specialty: step(SpecialtyStep, { needs: 'place' }),
  procedure: step(ProcedureStep),
  unitType: step(UnitTypeStep),
  results: step(ResultsStep, { needs: 'place' }),
  person: step(PlanBeneficiary),
  entry: step(EntryStep),
  district: step(DistrictStep, { needs: 'place' }),
  coPayment: step(FranchiseTable),
};

const stepsOf = ({ routes }: GuideDefinition, person: PlanBeneficiaryParams) =>
  Object.fromEntries(
    (Object.entries(routes) as [GuideStep, string][]).map(([key, route]) => [
      route,
      key === 'person' ? { ...steps.person, initialParams: person } : steps[key],
    ]),
  );

const medicalSteps = stepsOf(medicalGuide, anybody);
const dentalSteps = stepsOf(dentalGuide, served);

interface Props {
  route: { params?: { carried?: string } };
}

/** Doctors, clinics, laboratories and hospitals of the member's network. A booking may open it at its results. */
export function MedicalGuideNavigator({ route }: Props) {
  const [opening] = useState(() => carried<GuideOpening>(route.params));
  const known = (): GuideState => ({
    guide: medicalGuide,
    ...opening,
    place: opening && { ...opening.place, isBySchedule: true, neighborhoods: [] },
  });
  return <guideFlow.Flow steps={medicalSteps} first={opening && medicalGuide.routes.results} known={known} />;
}

/** Dentists, and what members pay them. Until another place is chosen it is the region that the app keeps for the member. */
export function DentalGuideNavigator() {
  const known = (): GuideState => {
    const { city = '', state = '', uf = '' } = session().infoLocation ?? {};
    return { guide: dentalGuide, place: city ? { city, state, uf, isByManual: true, neighborhoods: [] } : undefined };
  };
  return <guideFlow.Flow steps={dentalSteps} known={known} />;
}
