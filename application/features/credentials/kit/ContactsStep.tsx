import { yupResolver } from '@hookform/resolvers/yup';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { emptyContacts, setNewDataSchema } from '../rules/contacts';
import { EmailAndPhoneForm } from './EmailAndPhoneForm';
import { Refusal } from './Refusal';
import { StepFrame, type StepFrameProps } from './StepFrame';

interface ContactsStepProps extends Pick<StepFrameProps, 'title' | 'onBack' | 'onClose'> {
  errorState?: string;
  intro: ReactNode;
  label: string;
  /** The form stays while its request runs. */
  isSending?: boolean;
  onSubmit: (contacts: { email: string; phone: string }) => void | Promise<void>;
}

/** Where the member can be reached from now on. */
export function ContactsStep({ intro, label, isSending, errorState, onSubmit, ...frame }: ContactsStepProps) {
  const form = useForm({ defaultValues: emptyContacts, resolver: yupResolver(setNewDataSchema), mode: 'all' });
  return (
    <StepFrame
      {...frame}
      action={{
        label,
        icon: 'arrow-right-filled',
        disabled: !form.formState.isValid,
        loading: isSending,
        onPress: form.handleSubmit(({ email, phone }) => onSubmit({ email, phone })),
      }}
    >
      {intro}
      <FormProvider {...form}>
        <EmailAndPhoneForm />
      </FormProvider>
      <Refusal text={errorState} />
    </StepFrame>
  );
}
