import { yupResolver } from '@hookform/resolvers/yup';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { analyticsLogConversion, conversionNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { CrvDivider, EmailField, Labelled, PhoneField, Text } from '@/design-system';
import { TermsModal } from '@/features/sign-in';
import { goBack, replaceWith } from '@/navigation/moves';
import { SignedOffFlows } from '@/navigation/names';

import { useKeep, useNeeded } from '../kit/Flow';
import { NewPassword } from '../kit/NewPassword';
import { Refusal } from '../kit/Refusal';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { StepFrame } from '../kit/StepFrame';
import { goToLogin } from '../moves';
import { defaultNewDataAndPassword, personalNewDataAndPasswordSchema } from '../rules/firstAccess';
import { useFirstAccess } from '../services/useFirstAccess';
import { FirstAccessScreensEnum } from './FirstAccessScreensEnum';

export function SetNewDataAndPasswordScreen() {
  const { cdAcesso } = useNeeded('access');
  const keep = useKeep();
  const { isLoading, errorState, clearErrors, firstAccessPassword } = useFirstAccess();
  const form = useForm({
    defaultValues: defaultNewDataAndPassword,
    resolver: yupResolver(personalNewDataAndPasswordSchema),
    mode: 'onChange',
  });

  const submit = async (values: typeof defaultNewDataAndPassword) => {
    if (!(await firstAccessPassword({ cdAcesso, ...values }))) return;
    keep({ password: values.novaSenha });
    replaceWith(FirstAccessScreensEnum.SET_PASSWORD_SUCCESS);
    void analyticsLogConversion(conversionNames.CHANGE_PASSWORD_COMPLETE);
  };
  return (
    <StepFrame
      title={t('SET_PASSWORD.UPDATE_AND_NEW_PASSWORD')}
      onBack={goBack}
      onClose={goToLogin}
      isSending={isLoading}
      action={{
        label: t('COMMON.FINALIZE'),
        icon: 'success',
        disabled: !form.formState.isValid,
        loading: isLoading,
        onPress: form.handleSubmit(submit),
      }}
    >
      <ScreenTopInfos title="FORGOT_PASSWORD.FILL_YOUR_DETAILS_AND_CREATE_NEW_PASSWORD" />
      <FormProvider {...form}>
        <Labelled label={t('COMMON.EMAIL')}>
          <EmailField name="email" next="phone" onChangeTextCallback={clearErrors} />
        </Labelled>
        <Labelled label={t('COMMON.CELL_PHONE')}>
          <PhoneField
            name="phone"
            next="novaSenha"
            label={t('COMMON.ENTER_CELL_PHONE')}
            onChangeTextCallback={clearErrors}
          />
        </Labelled>
        <NewPassword flow={SignedOffFlows.FIRST_ACCESS} clearErrors={clearErrors} />
      </FormProvider>
      <Refusal text={errorState} />
      <CrvDivider />
      <TermsLine />
    </StepFrame>
  );
}

function TermsLine() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text size={12} color="GRAY_TEXT">
        {t('COMMON.ACCEPT_TERMS_USE_CONDITIONS')}{' '}
        <Text textDecoration="underline" onPress={() => setIsOpen(true)}>
          {t('COMMON.TERMS_USE_CONDITIONS')}
        </Text>
        .
      </Text>
      <TermsModal visible={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
}
