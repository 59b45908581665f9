import { t } from '@/core/translations';
import { Alert } from '@/design-system';

import { BirthDateField, Field } from './Field';
import { Labelled } from './Labelled';

interface InsertUserProps {
  apiError?: string;
  clearErrors: () => void;
}

/** Who the member is: identifier and birth date. */
export function InsertUser({ apiError, clearErrors }: InsertUserProps) {
  return (
    <>
      <Labelled label={t('COMMON.USERNAME_LABEL')}>
        <Field
          name="id"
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
      {apiError ? <Alert type="errored" text={apiError} removeMarginTop role="alert" /> : null}
    </>
  );
}
