import { t } from '@/core/translations';
import { Button, CustomHeader, Feedback, Layout } from '@/design-system';
import { goHome, useBackGuard } from '@/navigation/moves';

import { BookingFacts } from '../../components/BookingFacts';

/** The appointment is made. */
export function ConfirmationStep() {
  useBackGuard(goHome);
  return (
    <Layout
      header={<CustomHeader title={t('SCHEDULE.CONFIRMATION')} />}
      footer={
        <Button mode="contained" onPress={goHome}>
          {t('COMMON.BACK_TO_HOME')}
        </Button>
      }
    >
      <Feedback icon="success" title={t('SCHEDULE.APPOINTMENT_SCHEDULED')} />
      <BookingFacts />
    </Layout>
  );
}
