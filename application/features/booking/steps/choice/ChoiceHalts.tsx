import { t } from '@/core/translations';
import { isExam } from '@/features/booking-core';

import { BlockAccessModal, PsycotherapyBlockModals } from '../../components/BlockDialogs';
import { ErrorDialog } from '../../components/ErrorDialog';
import { useBooking } from '../../flow';
import { AuthorizationDrawer } from './drawers/AuthorizationDrawer';
import { GuidelinesDrawer } from './drawers/GuidelinesDrawer';
import { TeaModal } from './drawers/TeaModal';
import { ProgrammeDrawer } from './programme/ProgrammeDrawer';
import type { Choosing } from './useChoose';

interface Props {
  choosing: Choosing;
  /** The programme of the member's city, if it is already known. */
  programme?: string;
}

/** The dialogs and drawers that may open between the press on a specialty and the next step. */
export function ChoiceHalts({ choosing, programme }: Props) {
  const { standing, isTold, close, drawers, choose, goOn } = choosing;
  const { halt, run } = standing ?? {};
  const hasProgramme = useBooking(({ flow, schedulingType }) => flow.checks[schedulingType].includes('programme'));
  const examName = run && isExam(run.choice) ? run.choice.dsTipoExame : '';
  return (
    <>
      <TeaModal visible={isTold && halt?.type === 'form'} onClose={close} />
      <PsycotherapyBlockModals
        visible={isTold && halt?.type === 'sessions'}
        code={halt?.type === 'sessions' ? halt.code : undefined}
        onClose={close}
      />
      <BlockAccessModal
        visible={isTold && halt?.type === 'block'}
        code={halt?.type === 'block' ? halt.code : undefined}
        onClose={close}
      />
      <ErrorDialog
        visible={isTold && halt?.type === 'failed'}
        title={t('COMMON.ATTENTION')}
        subTitle={t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE')}
        description={t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}
        buttonText={t('COMMON.RETRY')}
        onClose={close}
        onPress={() => {
          close();
          if (run) choose(run.choice, { isAfterProgramme: true });
        }}
      />
      <GuidelinesDrawer
        modalRef={drawers.guidelines}
        exam={examName}
        text={halt?.type === 'guidelines' ? halt.text : ''}
        onContinue={goOn}
      />
      <AuthorizationDrawer modalRef={drawers.authorization} exam={examName} />
      {hasProgramme && (
        <ProgrammeDrawer
          modalRef={drawers.programme}
          programme={halt?.type === 'programme' ? halt.programme : programme}
          choose={choose}
        />
      )}
    </>
  );
}
