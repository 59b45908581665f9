import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useRequests } from '@/core/query';
import { WarningAlert } from '@/design-system';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';
import { holdPlace } from '@/navigation/place';

import { passwordOutcomes, sendCompanyPassword } from '../companyPassword';
import { PasswordForm } from './PasswordForm';

export interface CompanyPasswordProps {
  heading: string;
  onAccepted: () => void;
  onClose: () => void;
}

/** Asks for the password that the member's company gives its employees. */
export function CompanyPassword({ onAccepted, ...form }: CompanyPasswordProps) {
  const { ask, isLoading, errorState, clearErrors } = useRequests();
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const send = async (password: string) => {
    const isHere = holdPlace();
    if ((await ask(() => sendCompanyPassword(password), passwordOutcomes)) && isHere()) onAccepted();
  };
  return (
    <PasswordForm
      {...form}
      title={t('SCHEDULE.ACCESS_PASSWORD')}
      minLength={5}
      error={errorState}
      isSending={isLoading}
      onSubmit={(password) => void send(password)}
      onEdit={clearErrors}
    >
      <WarningAlert
        title={t('SCHEDULE.NOT_HAVE_PASSWORD')}
        description={t('COMMON.LOOK_RESOURCES_HUMAN')}
        button={{
          label: t('SCHEDULE.CHAT_ATTENDANT'),
          icon: 'arrow-right-filled',
          isLoading: loadingUrl === loadingStatesEnum.PENDING,
          onPress: () => void handleChangeRouteWebView(ChatRoomFlow.OPERATIONAL_COST_HEALTH),
        }}
      />
    </PasswordForm>
  );
}
