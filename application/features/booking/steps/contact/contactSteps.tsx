import { t } from '@/core/translations';
import { Text } from '@/design-system';
import { ContactChoice } from '@/features/start-booking';

import { useBooking, useBookingOperations, useSteps } from '../../flow';

/** Lets the member enter another phone for this booking only. */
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

/** Lets the member enter another e-mail address for this booking only. */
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
