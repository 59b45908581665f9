import { handleSaveLocation, getInfoLocation } from './location';
import { getAllBeneficiaries, getAllPlans } from './plans';
import { savePlanAndBeneficiarySelected, updateBeneficiaryData } from './selection';
import { getSideBar } from './sideBar';
import { handleRefreshToken, handleSignOff } from './signOff';
import { getInfosBeneficiary } from './start';
import { changeSession } from './store';
import type { SessionOperations } from './types';

export const operations: SessionOperations = {
  changePlan: (selectedPlan) => changeSession({ selectedPlan }),
  changeBeneficiary: (selectedBeneficiary) => changeSession({ selectedBeneficiary }),
  setSelectedBeneficiary: (selectedBeneficiary) => changeSession({ selectedBeneficiary }),
  changeTokenState: (token) => changeSession({ token }),
  changeUserState: (user) => changeSession({ user }),
  selectPlanTypeId: (selectedPlanTypeId) => changeSession({ selectedPlanTypeId }),
  setSeparateBeneficiaries: (separateBeneficiaries) => changeSession({ separateBeneficiaries }),
  setLoadingState: (loading) => changeSession({ loading }),
  handleSignOff,
  handleRefreshToken,
  handleSaveLocation,
  getInfoLocation,
  getAllPlans,
  getAllBeneficiaries,
  savePlanAndBeneficiarySelected,
  updateBeneficiaryData,
  getInfosBeneficiary,
  getSideBar,
};
