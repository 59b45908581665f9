import type { Beneficiary, FirstAccess, Plan } from '@/core/database';
import type { loadingStatesEnum, PlansTypes, PlanTypes, SideBarResponse } from '@/core/vocabulary';

/** The region that the member chose. */
export interface InfoLocation {
  state: string;
  uf: string;
  city: string;
}

export interface SessionState {
  /** The member's identifier, as the sign-in flow handed it over. */
  user: string | null;
  /** The login token; a member is signed in while there is one. */
  token: string | null;
  loading: loadingStatesEnum;
  plans: Plan[];
  planType: PlanTypes;
  selectedPlan?: Plan;
  beneficiaries: Beneficiary[];
  /** The side-bar answer of the selected beneficiary. */
  infosBeneficiary?: SideBarResponse;
  /** Of the last request for it; after a failure the one that the phone kept may still stand here. */
  sideBarState: loadingStatesEnum;
  selectedBeneficiary?: Beneficiary;
  /** The selected beneficiary is on none of the plans any more: the member has to choose another one. */
  hasLeft: boolean;
  infoLocation?: InfoLocation;
  infoFirstAccess: FirstAccess[];
  /** Everybody on the member's plans, each person once. */
  separateBeneficiaries: Beneficiary[];
  /** Everybody on each of the member's plans, as the phone knows them. */
  everybody: Beneficiary[];
  selectedPlanTypeId: PlansTypes | null;
}

export interface SessionOperations {
  changePlan(plan?: Plan): void;
  changeBeneficiary(beneficiary?: Beneficiary): void;
  setSelectedBeneficiary(beneficiary?: Beneficiary): void;
  changeTokenState(token: string | null): void;
  changeUserState(user: string | null): void;
  selectPlanTypeId(menuType: PlansTypes | null): void;
  setSeparateBeneficiaries(beneficiaries: Beneficiary[]): void;
  setLoadingState(loading: loadingStatesEnum): void;

  handleSignOff(): Promise<void>;
  /** Gives the new access token, or nothing where none came. */
  handleRefreshToken(): Promise<string | undefined>;
  handleSaveLocation(location?: InfoLocation, isFirstAccess?: boolean): Promise<void>;
  getInfoLocation(): Promise<void>;

  getAllPlans(): Promise<boolean>;
  getAllBeneficiaries(plan?: Plan): Promise<Beneficiary[] | undefined>;
  /** Makes plan and beneficiary the session's, with tokens of their own. Fails as a whole: then the former ones stay. */
  savePlanAndBeneficiarySelected(beneficiary?: Beneficiary, plan?: Plan): Promise<void>;
  updateBeneficiaryData(beneficiary?: Beneficiary): Promise<void>;

  getInfosBeneficiary(): Promise<void>;
  getSideBar(beneficiary?: Beneficiary): Promise<void>;
}

export type AuthContext = SessionState & SessionOperations;
