import { t } from '@/core/translations';
import { BirthDateField, Field, Labelled } from '@/design-system';

/** Who the member is: identifier and birth date. */
export function InsertUser({ clearErrors }: { clearErrors: () => void }) {
  return (
    <>
      <Labelled label={t('COMMON.USERNAME_LABEL')}>
        <Field
          name="id"
          next="dtNascimento"
          mask="cpfCarteirinhaEmail"
          label={t('COMMON.USERNAME_PLACEHOLDER')}
          keyboardType="email-address"
          autoComplete="username"
          maxLength={256}
          onChangeTextCallback={clearErrors}
        />
      </Labelled>
      <Labelled label={t('COMMON.BIRTH_LABEL')}>
        <BirthDateField name="dtNascimento" onChangeTextCallback={clearErrors} />
      </Labelled>
    </>
  );
}
