import { yupResolver } from '@hookform/resolvers/yup';
import { FormProvider, useForm } from 'react-hook-form';

import { analyticsLogEvent, eventNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { BirthDateField, Labelled } from '@/design-system';
import { ClientBox, RegisterAndTermsTextsAndLinks } from '@/features/sign-in';
import { goBack, goTo } from '@/navigation/moves';

import { EmailAndPhoneForm } from '../kit/EmailAndPhoneForm';
import { useKeep, useNeeded } from '../kit/Flow';
import { ManualBanner } from '../kit/ManualBanner';
import { Refusal } from '../kit/Refusal';
import { StepFrame } from '../kit/StepFrame';
import { goToLogin } from '../moves';
import { contactSchema, emptyContact, type ContactForm } from '../rules/signUp';
import { useRegister } from '../services/useRegister';
import { LoginRedirect } from './LoginRedirect';
import { RegisterScreens } from './RegisterScreens';
import { SignedOffHeader } from './SignedOffHeader';

/** Where the code goes, and the birth date that goes with the identifier. */
export function RegisterContactScreen() {
  const beneficiary = useNeeded('beneficiary');
  const keep = useKeep();
  const { isLoading, errorState, clearErrors, newRegister } = useRegister();
  const form = useForm({ defaultValues: emptyContact, resolver: yupResolver(contactSchema), mode: 'onChange' });

  const submit = async ({ birthDate, email, emailConfirmation, phone }: ContactForm) => {
    const cdPessoa = await newRegister({
      ...beneficiary,
      identificador: beneficiary.cpf ? 1 : 2,
      dtNascimento: birthDate,
      dsEmailLogin: email,
      dsEmailLoginConfirmacao: emailConfirmation,
      celular: phone,
    });
    if (!cdPessoa) return;
    keep({ cdPessoa, contacts: { email, phone } });
    goTo(RegisterScreens.VERIFICATION_CODE);
    void analyticsLogEvent(eventNames.REGISTER_SEND_VERIFICATION_CODE);
  };
  return (
    <StepFrame
      title={t('REGISTER.CUSTOM_HEADER')}
      onBack={goBack}
      onClose={goToLogin}
      band={<SignedOffHeader step={2} text={t('REGISTER.INFORM_CONTACT_DETAILS')} />}
      isLoading={isLoading}
      action={{
        label: t('COMMON.CONTINUE'),
        icon: 'arrow-right-filled',
        disabled: !form.formState.isValid,
        onPress: form.handleSubmit(submit),
      }}
    >
      <ManualBanner />
      <FormProvider {...form}>
        <Labelled label={t('COMMON.BIRTH_LABEL')}>
          <BirthDateField name="birthDate" next="email" onChangeTextCallback={clearErrors} />
        </Labelled>
        <EmailAndPhoneForm onChange={clearErrors} />
      </FormProvider>
      <Refusal text={errorState} />
      <LoginRedirect />
      <RegisterAndTermsTextsAndLinks />
      <ClientBox />
    </StepFrame>
  );
}
