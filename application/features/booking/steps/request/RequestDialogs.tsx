import { t } from '@/core/translations';
import { Button, MessageDialog, QuestionDialog } from '@/design-system';
import { ProtocolIconBox } from '@/features/appointment-summary';
import type { QueueOutcome } from '@/features/booking-core';
import { goBack, goHome, goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

export function DiscardRequestModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <QuestionDialog
      visible={visible}
      title={t('REQUEST_SCHEDULE.DISCARD_MODAL.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('REQUEST_SCHEDULE.DISCARD_MODAL.DISCARD_REQUEST')}
      text={t('REQUEST_SCHEDULE.DISCARD_MODAL.DO_YOU_WANT_TO_LEAVE')}
      onDismiss={onClose}
      onConfirm={() => {
        onClose();
        goBack();
      }}
    />
  );
}

/** The request is stored, so the member can't go back to its form. */
const leaveForProtocols = () => {
  goHome();
  goTo(Navigators.CONSULTING_PROTOCOLS_NAVIGATOR);
};

/** Tells the member what became of their request. */
export function OutcomeDialog({ outcome, onClose }: { outcome?: QueueOutcome; onClose: () => void }) {
  const closeWith = (go: () => void) => () => {
    onClose();
    go();
  };
  if (outcome?.type === 'filed') {
    return (
      <MessageDialog
        title={t('COMMON.CONCLUSION')}
        iconType="success"
        heading={t('REQUEST_SCHEDULE.REQUEST_SUCCESSFULL')}
        text={t('REQUEST_SCHEDULE.SOON_AS_AVAILABLE')}
        details={
          // There is none if the answer got lost.
          outcome.protocol && (
            <ProtocolIconBox title={t('REQUEST_SCHEDULE.SCHEDULE_REQUEST')} protocol={outcome.protocol} />
          )
        }
        dismissable={false}
      >
        <Button mode="contained" onPress={closeWith(leaveForProtocols)}>
          {t('REQUEST_SCHEDULE.GO_TO_PROTOCOLS')}
        </Button>
        <Button mode="outlined" onPress={closeWith(goHome)}>
          {t('REQUEST_SCHEDULE.GO_BACK_HOME')}
        </Button>
      </MessageDialog>
    );
  }
  const isUnknown = outcome?.type === 'unknown';
  return (
    <MessageDialog
      visible={isUnknown || outcome?.type === 'failed'}
      title={t('COMMON.ERROR')}
      iconType="info-filled"
      heading={t(
        isUnknown
          ? 'REQUEST_SCHEDULE.NO_CONFIRMATION.TITLE'
          : 'REQUEST_SCHEDULE.ERROR_TO_SCHEDULE_MODAL.IT_WAS_NOT_POSSIBLE',
      )}
      text={t(
        isUnknown
          ? 'REQUEST_SCHEDULE.NO_CONFIRMATION.TEXT'
          : 'REQUEST_SCHEDULE.ERROR_TO_SCHEDULE_MODAL.PLEASE_TRY_AGAIN',
      )}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onClose}>
        {t('COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON')}
      </Button>
      <Button mode="outlined" onPress={closeWith(goHome)}>
        {t('COMMON.BACK_TO_HOME')}
      </Button>
    </MessageDialog>
  );
}
