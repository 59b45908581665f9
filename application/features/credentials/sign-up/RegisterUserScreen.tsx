import { yupResolver } from '@hookform/resolvers/yup';
import { FormProvider, useForm } from 'react-hook-form';

import { t } from '@/core/translations';
import { CrvDivider, Field, Labelled } from '@/design-system';
import { ClientBox } from '@/features/sign-in';
import { goBack, replaceWith } from '@/navigation/moves';

import { useKeep } from '../kit/Flow';
import { ManualBanner } from '../kit/ManualBanner';
import { Refusal } from '../kit/Refusal';
import { StepFrame } from '../kit/StepFrame';
import { TermsBox } from '../kit/TermsBox';
import { useTermsGate } from '../kit/useTermsGate';
import { beneficiaryOf, personalDataSchema } from '../rules/signUp';
import { useRegister } from '../services/useRegister';
import { LoginRedirect } from './LoginRedirect';
import { ManualAlert } from './ManualAlert';
import { RegisterScreens } from './RegisterScreens';
import { SignedOffHeader } from './SignedOffHeader';

/** Which beneficiary signs up. */
export function RegisterUserScreen() {
  const keep = useKeep();
  const { isLoading, errorState, clearErrors, checkRegister } = useRegister();
  const form = useForm({ defaultValues: { usuario: '' }, resolver: yupResolver(personalDataSchema), mode: 'onChange' });
  const gate = useTermsGate(async ({ usuario }: { usuario: string }) => {
    const beneficiary = beneficiaryOf(usuario);
    if (!(await checkRegister(beneficiary))) return;
    keep({ beneficiary });
    replaceWith(RegisterScreens.REGISTER_CONTACT);
  });
  return (
    <StepFrame
      title={t('REGISTER.CUSTOM_HEADER')}
      onClose={goBack}
      band={<SignedOffHeader step={1} text={t('REGISTER.HEADER_TITLE')} />}
      isLoading={isLoading}
      action={{
        label: t('COMMON.CONTINUE'),
        icon: 'arrow-right-filled',
        disabled: !form.formState.isValid,
        onPress: form.handleSubmit(gate.submit),
      }}
    >
      <ManualAlert />
      <ManualBanner />
      <FormProvider {...form}>
        <Labelled label={t('REGISTER.PERSONAL_DATA_LABEL')}>
          <Field
            name="usuario"
            mask="cpfCarteirinha"
            label={t('REGISTER.CPF_USER_CARD_PLACEHOLDER')}
            autoCapitalize="characters"
            onChangeTextCallback={clearErrors}
          />
        </Labelled>
      </FormProvider>
      <Refusal text={errorState} />
      <CrvDivider />
      <LoginRedirect />
      <TermsBox gate={gate} />
      <CrvDivider />
      <ClientBox />
    </StepFrame>
  );
}
