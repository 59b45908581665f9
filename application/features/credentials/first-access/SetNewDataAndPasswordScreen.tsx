import { yupResolver } from '@hookform/resolvers/yup';
import { FormProvider, useForm } from 'react-hook-form';

import { showExpiredToken } from '@/core/feedback';
import { analyticsLogConversion, conversionNames } from '@/core/reporting';
import { t } from '@/core/translations';
import { CrvDivider, EmailField, Labelled, PhoneField } from '@/design-system';
import { RegisterAndTermsTextsAndLinks } from '@/features/sign-in';
import { goBack, replaceWith } from '@/navigation/moves';
import { SignedOffFlows } from '@/navigation/names';

import { useKeep, useNeeded } from '../kit/Flow';
import { NewPassword } from '../kit/NewPassword';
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
    const isSet = await firstAccessPassword({ cdAcesso, ...values });
    if (isSet === false) {
      goToLogin();
      showExpiredToken();
    }
    if (!isSet) return;
    keep({ password: values.novaSenha });
    replaceWith(FirstAccessScreensEnum.SET_PASSWORD_SUCCESS);
    void analyticsLogConversion(conversionNames.CHANGE_PASSWORD_COMPLETE);
  };
  return (
    <StepFrame
      title={t('SET_PASSWORD.UPDATE_AND_NEW_PASSWORD')}
      onBack={goBack}
      onClose={goToLogin}
      errorState={errorState}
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
      <CrvDivider />
      <RegisterAndTermsTextsAndLinks />
    </StepFrame>
  );
}
