/*
 * Reads the notification permission whenever the screen gains focus and opens a dialog unless it
 * is granted. Dismissing the dialog isn't remembered, so it can come back at the next focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { openAppSettings } from '@/core/platform/location';
import { readPermission } from '@/core/platform/permissions';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, Feedback, Modal } from '@/design-system';

/** Shows members whose phone keeps the app's notifications back how to let them through. */
export function NotificationPrompt() {
  const [isShown, setIsShown] = useState(false);
  const checkRequestNotificationPermission = useCallback(() => {
    // The braces keep the promise from being returned, since a focus effect may return nothing but
    // a cleanup function. A failed reading is reported and leaves the dialog as it was.
    readPermission('notifications').then((status) => setIsShown(status !== 'granted'), SendError);
  }, []);
  // The callback must keep its identity: a new one on each render would run the check again after
  // every change of state.
  useFocusEffect(checkRequestNotificationPermission);

  const handleGoToSettings = () => {
    setIsShown(false);
    openAppSettings().catch(SendError);
  };
  return (
    <Modal
      visible={isShown}
      title={t('START.NOTIFICATIONS_OFF.TITLE')}
      onDismiss={() => setIsShown(false)}
      hasBorderFooter
      footer={
        <Button mode="contained" onPress={handleGoToSettings}>
          {t('START.NOTIFICATIONS_OFF.BUTTON')}
        </Button>
      }
    >
      <Feedback
        noMarginTop
        icon="notifications-filled"
        iconType="default"
        title={t('START.NOTIFICATIONS_OFF.TITLE')}
        subtitle={t('START.NOTIFICATIONS_OFF.SUBTITLE')}
        alignCenterSubtitle
      />
    </Modal>
  );
}
