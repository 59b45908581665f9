import type { ComponentType } from 'react';

import { LocationNavigator } from '@/features/location';
import { PlanBeneficiary, TypePlanBeneficiaryFlow, type PlanBeneficiaryParams } from '@/features/plans';

import type { Step } from '../flow';
import { BannerStep } from '../steps/banner/BannerStep';
import { ChoiceStep } from '../steps/choice/ChoiceStep';
import { ProcedureStep } from '../steps/choice/ProcedureStep';
import { ProgrammeStep } from '../steps/choice/programme/ProgrammeStep';
import { ConfirmationStep } from '../steps/confirmation/ConfirmationStep';
import { EmailStep, PhoneStep } from '../steps/contact/contactSteps';
import { ExamPasswordStep } from '../steps/exam-password/ExamPasswordStep';
import { CompanyBlockedStep, CompanyPasswordStep, DefaultingStep } from '../steps/gates/gates';
import { HoursStep } from '../steps/hours/HoursStep';
import { InitialOptionsStep } from '../steps/initial-options/InitialOptionsStep';
import { DistrictStep } from '../steps/neighborhoods/DistrictStep';
import { NeighborhoodsStep } from '../steps/neighborhoods/NeighborhoodsStep';
import { PlaceStep } from '../steps/place/PlaceStep';
import { ReplaceStep } from '../steps/replace/ReplaceStep';
import { RequestStep } from '../steps/request/RequestStep';
import { ReviewStep } from '../steps/review/ReviewStep';
import { ChatStep, QuestionsStep } from '../steps/triage/TriageSteps';
import { UnitsStep } from '../steps/units/UnitsStep';

/** The screen of each step. A flow only shows the steps for which it has a route. */
export const screens: Record<Step, ComponentType<never>> = {
  banner: BannerStep,
  defaulting: DefaultingStep,
  companyPassword: CompanyPasswordStep,
  companyBlocked: CompanyBlockedStep,
  initialOptions: InitialOptionsStep,
  place: PlaceStep,
  choice: ChoiceStep,
  programme: ProgrammeStep,
  neighborhoods: NeighborhoodsStep,
  district: DistrictStep,
  units: UnitsStep,
  hours: HoursStep,
  review: ReviewStep,
  confirmation: ConfirmationStep,
  replace: ReplaceStep,
  examPassword: ExamPasswordStep,
  phone: PhoneStep,
  email: EmailStep,
  chat: ChatStep,
  questions: QuestionsStep,
  request: RequestStep,
  procedure: ProcedureStep,
  cities: LocationNavigator,
  person: PlanBeneficiary,
};

/** These steps open from below, because the member returns from them to the step before. */
export const above: readonly Step[] = [
  'replace',
  'district',
  'cities',
  'person',
  'phone',
  'email',
  'procedure',
  'companyPassword',
  'companyBlocked',
];

/** People who have left the plan or have no rights on it can't be booked for. */
const personParams: PlanBeneficiaryParams = {
  typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow,
  hideCanceledBeneficiary: true,
  hideWithoutdBeneficiary: true,
};
export const initialParams: { [Name in Step]?: object } = { person: personParams };
