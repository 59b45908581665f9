import { useEffect } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';

/** Says when requests are taken, in the back end's own words. */
export function UnauthorizedModal({ message, onDismiss }: { message: string; onDismiss: () => void }) {
  useEffect(() => void RegisterEvent(events.VIEWED_SCHEDULE_MODAL), []);
  const closeBy = (event: string) => () => {
    onDismiss();
    void RegisterEvent(event);
  };
  return (
    <MessageDialog
      title={t('COMMON.WARNING')}
      iconType="info"
      icon="info-filled"
      heading={t('AUTHORIZATION_AND_SOLICITATIONS.WORKING_HOURS')}
      text={message}
      onDismiss={closeBy(events.CLOSE_SCHEDULE_MODAL)}
    >
      <Button mode="contained" onPress={closeBy(events.BTN_GOT_IT)}>
        {t('COMMON.UNDERSTOOD')}
      </Button>
    </MessageDialog>
  );
}
