import { useEffect, useState } from 'react';

import { t } from '@/core/translations';
import { MessageDialog, Modal, QuestionDialog } from '@/design-system';

import { connectLosingQuestion, type Left } from './openWork';
import { useCloseOnLeaving } from './place';

/** Asks the member before something half-done is closed, or something that is being sent is left. */
export function LosingQuestion() {
  const [asked, setAsked] = useState<{ goOn: () => void; left: Left }>();
  const close = () => setAsked(undefined);
  useEffect(
    () =>
      connectLosingQuestion({
        ask: (goOn, left) => setAsked({ goOn, left }),
        close: () => setAsked(undefined),
      }),
    [],
  );
  useCloseOnLeaving(asked, close);
  const leave = () => {
    close();
    asked?.goOn();
  };
  const isStep = asked?.left === 'step';
  const { doubt } = typeof asked?.left === 'object' ? asked.left : {};
  return (
    <>
      <QuestionDialog
        visible={doubt !== undefined || asked?.left === 'halfDone'}
        title={t('COMMON.CONFIRM_ACTION')}
        iconType="confirm"
        heading={t(doubt ? 'LOSING_QUESTION.DOUBT_TITLE' : 'LOSING_QUESTION.TITLE')}
        text={doubt ?? t('LOSING_QUESTION.TEXT')}
        onDismiss={close}
        onConfirm={leave}
      />
      <MessageDialog
        visible={isStep || asked?.left === 'underWay'}
        title={t('COMMON.WARNING')}
        iconType="wait"
        heading={t(isStep ? 'LOSING_QUESTION.STEP_TITLE' : 'LOSING_QUESTION.WAIT_TITLE')}
        text={t(isStep ? 'LOSING_QUESTION.STEP_TEXT' : 'LOSING_QUESTION.WAIT_TEXT')}
        onDismiss={close}
      >
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" onPress={leave}>
            {t('LOSING_QUESTION.LEAVE')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" onPress={close}>
            {t('LOSING_QUESTION.WAIT')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      </MessageDialog>
    </>
  );
}
