import { useState } from 'react';
import { Keyboard } from 'react-native';

type Callbacks = { openCallback?: () => void; closeCallback?: () => void; dismissCallback?: () => void };

/** Whether the dialog shows that asks the member to confirm leaving a flow. */
export function useFlowAbandonmentConfirmationModal({ openCallback, closeCallback, dismissCallback }: Callbacks = {}) {
  const [visible, setVisible] = useState(false);
  return {
    visible,
    handleOpenConfirmation: () => {
      Keyboard.dismiss();
      openCallback?.();
      setVisible(true);
    },
    /** `hasConfirmButtonPressed`: the member leaves the flow, so staying is not reported */
    handleClose: (how?: { hasConfirmButtonPressed?: boolean }) => {
      if (how?.hasConfirmButtonPressed !== true) closeCallback?.();
      setVisible(false);
    },
    handleDismiss: () => {
      dismissCallback?.();
      setVisible(false);
    },
  };
}
