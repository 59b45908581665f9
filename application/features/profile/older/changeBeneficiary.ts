import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { chooseBeneficiary } from '@/navigation/chooseBeneficiary';

/** Opens the choice of plan and beneficiary, which then holds for the whole app. */
export function changeBeneficiary() {
  void RegisterEvent(ServicesTaggingEnum.PROFILE_CHANGE_BENEFICIARY);
  chooseBeneficiary(true);
}
