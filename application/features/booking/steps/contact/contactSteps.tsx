import { t } from '@/core/translations';
import { Text } from '@/design-system';
import { ContactChoice } from '@/features/start-booking';

import { useBooking, useBookingOperations, useSteps } from '../../flow';

/** Another phone for this booking alone. */
export function PhoneStep() {
  const { back } = useSteps();
  const phone = useBooking((booking) => booking.phone);
  const { setContacts, now } = useBookingOperations();
  return (
    <ContactChoice
      type="phone"
      current={phone}
      intro={
        <>
          {t('PHONE_CONFIRM.NEED_CONFIRM_PHONE_LABEL')}{' '}
          <Text bold weight={600}>
            {t('PHONE_CONFIRM.NEED_CONFIRM_PHONE_BOLD')}
          </Text>
        </>
      }
      onChosen={(chosen) => {
        setContacts({ phone: chosen, email: now().scheduleData.email });
        back();
      }}
      onClose={back}
    />
  );
}

/** Another e-mail for this booking alone. */
export function EmailStep() {
  const { back } = useSteps();
  const email = useBooking(({ scheduleData }) => scheduleData.email);
  const { setContacts, now } = useBookingOperations();
  return (
    <ContactChoice
      type="email"
      current={email}
      intro={
        <>
          {t('EMAIL_CONFIRM.NEED_CONFIRM_EMAIL_LABEL')}{' '}
          <Text bold weight={600}>
            {t('EMAIL_CONFIRM.NEED_CONFIRM_EMAIL_BOLD')}
          </Text>
        </>
      }
      onChosen={(chosen) => {
        setContacts({ phone: now().phone, email: chosen });
        back();
      }}
      onClose={back}
    />
  );
}
