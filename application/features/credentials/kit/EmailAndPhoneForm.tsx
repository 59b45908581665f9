import { t } from '@/core/translations';
import { EmailField, PhoneField, Twice, Labelled } from '@/design-system';

/** Where to reach the member, each typed twice. */
export function EmailAndPhoneForm({ onChange }: { onChange?: () => void }) {
  return (
    <>
      <Labelled label={t('COMMON.EMAIL')}>
        <Twice
          as={EmailField}
          name="email"
          repetition="emailConfirmation"
          repetitionLabel={t('COMMON.EMAIL_CONFIRM_PLACEHOLDER')}
          next="phone"
          onChange={onChange}
        />
      </Labelled>
      <Labelled label={t('SEND_VERIFICATION_CODE.PHONE_NUMBER_LABEL')}>
        <Twice
          as={PhoneField}
          name="phone"
          repetition="phoneConfirmation"
          repetitionLabel={t('SEND_VERIFICATION_CODE.PHONE_NUMBER_CONFIRMATION_PLACEHOLDER')}
          onChange={onChange}
        />
      </Labelled>
    </>
  );
}
