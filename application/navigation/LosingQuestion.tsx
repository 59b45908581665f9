import { useEffect, useState } from 'react';

import { t } from '@/core/translations';
import { MessageDialog, Modal, QuestionDialog } from '@/design-system';

import { connectLosingQuestion } from './moves';

/** Stands before a move that would close something half-done, or leave what is being sent. */
export function LosingQuestion() {
  const [asked, setAsked] = useState<{ goOn: () => void; isUnderWay: boolean }>();
  const close = () => setAsked(undefined);
  useEffect(
    () =>
      connectLosingQuestion({
        ask: (goOn, isUnderWay) => setAsked({ goOn, isUnderWay }),
        close: () => setAsked(undefined),
      }),
    [],
  );
  const leave = () => {
    close();
    asked?.goOn();
  };
  return (
    <>
      <QuestionDialog
        visible={asked?.isUnderWay === false}
        title={t('COMMON.CONFIRM_ACTION')}
        iconType="confirm"
        heading={t('LOSING_QUESTION.TITLE')}
        text={t('LOSING_QUESTION.TEXT')}
        onDismiss={close}
        onConfirm={leave}
      />
      <MessageDialog
        visible={asked?.isUnderWay === true}
        title={t('COMMON.WARNING')}
        iconType="wait"
        heading={t('LOSING_QUESTION.WAIT_TITLE')}
        text={t('LOSING_QUESTION.WAIT_TEXT')}
        textSize={16}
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
