import type { Beneficiary, FirstAccess, Plan } from '@/core/database';
import type { loadingStatesEnum, PlansTypes, PlanTypes, SideBarResponse } from '@/core/vocabulary';

/** The region that the member has chosen. */
export interface InfoLocation {
  state: string;
  uf: string;
  city: string;
}

export interface SessionState {
  /** The member's identifier from the sign-in. */
  user: string | null;
  /** The login token. A member is signed in while there is one. */
  token: string | null;
  loading: loadingStatesEnum;
  plans: Plan[];
  planType: PlanTypes;
  selectedPlan?: Plan;
  beneficiaries: Beneficiary[];
  /** What the back end says about the chosen beneficiary, such as what they may open. */
  infosBeneficiary?: SideBarResponse;
  /**
   * The state of the latest request for `infosBeneficiary`. After a failure, `infosBeneficiary` may still hold what the
   * phone had stored.
   */
  sideBarState: loadingStatesEnum;
  selectedBeneficiary?: Beneficiary;
  infoLocation?: InfoLocation;
  infoFirstAccess: FirstAccess[];
  /** Everybody on any of the member's plans, each person once. */
  separateBeneficiaries: Beneficiary[];
  /** Everybody on any of the member's plans, as stored on the device. Who is on two plans is here twice. */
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
  /** Returns the new access token, or nothing if none came. */
  handleRefreshToken(): Promise<string | undefined>;
  handleSaveLocation(location?: InfoLocation, isFirstAccess?: boolean): Promise<void>;
  getInfoLocation(): Promise<void>;

  getAllPlans(): Promise<boolean>;
  getAllBeneficiaries(plan?: Plan): Promise<Beneficiary[] | undefined>;
  /**
   * Makes a beneficiary and a plan the chosen ones. If that fails, the former ones stay. Returns false if it doesn't count
   * any more.
   */
  savePlanAndBeneficiarySelected(beneficiary?: Beneficiary, plan?: Plan): Promise<boolean>;
  updateBeneficiaryData(beneficiary?: Beneficiary): Promise<void>;

  getInfosBeneficiary(): Promise<void>;
  getSideBar(beneficiary?: Beneficiary): Promise<void>;
}

export type AuthContext = SessionState & SessionOperations;
