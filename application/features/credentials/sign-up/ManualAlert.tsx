import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { t } from '@/core/translations';
import { Alert } from '@/design-system';

/** Who can create an account; one brand's people know. */
export const ManualAlert = () =>
  appBrand === BrandsTypeEnum.CORVANE ? null : (
    <Alert text={t('COMPONENTS.MANUAL_ALERT.REGISTRATION_STEP_BY_STEP')} removeMarginTop />
  );
