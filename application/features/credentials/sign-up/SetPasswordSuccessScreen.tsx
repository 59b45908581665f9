import { t } from '@/core/translations';

import { SuccessStep } from '../kit/SuccessStep';

export const SetPasswordSuccessScreen = () => (
  <SuccessStep
    header={t('SET_PASSWORD_SUCCESS.PASSWORD_SUCCESSFULLY_CREATED')}
    title="SET_PASSWORD_SUCCESS.REGISTER_COMPLETED"
    description="SET_PASSWORD_SUCCESS.ACCESS_ACCOUNT_USING_LOGIN_PASSWORD"
  />
);
