import type { ReactNode } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  Button,
  EmailField,
  FlowAbandonmentConfirmationModal,
  PhoneField,
  useFlowAbandonmentConfirmationModal,
  type FieldProps,
} from '@/design-system';

import { contactKinds, type ContactKind } from './contactKinds';

interface ContactFormProps {
  type: ContactKind;
  /** Stands in the field until the member changes it. */
  stored?: string;
  /** By the rules of the older profile. */
  isStrict?: boolean;
  field: Partial<FieldProps>;
  isAsking: boolean;
  handleCancel: () => void;
  handleSave: (contact: string) => void;
  /** Notices above the field. */
  children?: ReactNode;
  /** Under the field. */
  hint?: ReactNode;
}

const invalid: Record<ContactKind, TextKey> = {
  cellphone: 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.CONTACT.INVALID_PHONE',
  email: 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.CONTACT.INVALID_EMAIL',
};

/** A new phone or e-mail. */
export function ContactForm({
  type,
  stored = '',
  isStrict = false,
  field,
  isAsking,
  handleCancel,
  handleSave,
  children,
  hint,
}: ContactFormProps) {
  const { sent, shown, isValid, isValidStrictly } = contactKinds[type];
  const form = useForm({
    // As the field shows it: typed once more, it is no change.
    values: { contact: shown(stored) },
    // What is on file may come anew while the member types.
    resetOptions: { keepDirtyValues: true },
    mode: isStrict ? 'onSubmit' : 'onChange',
  });
  const { visible, handleOpenConfirmation, handleClose } = useFlowAbandonmentConfirmationModal();
  const isChanged = sent(useWatch({ control: form.control, name: 'contact' })) !== sent(stored);
  const missing: TextKey = isStrict ? 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.CONTACT.REQUIRED' : 'COMMON.REQUIRED';
  const judge = (typed: string) => {
    const contact = sent(typed);
    if (!contact) return missing;
    return (isStrict ? isValidStrictly : isValid)(contact) || invalid[type];
  };
  const Contact = type === 'email' ? EmailField : PhoneField;
  const save = () => void form.handleSubmit(({ contact }) => handleSave(sent(contact)))();
  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        {children}
        <View>
          <Contact name="contact" rules={{ validate: judge }} onSubmitEditing={save} {...field} />
          {hint}
        </View>
        <View style={styles.buttons}>
          <Button
            mode="outlined"
            disabled={isAsking && !isStrict}
            onPress={isChanged ? handleOpenConfirmation : handleCancel}
          >
            {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.CANCEL')}
          </Button>
          <Button mode="contained" loading={isAsking} onPress={save}>
            {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.SAVE')}
          </Button>
        </View>
      </View>
      <FlowAbandonmentConfirmationModal visible={visible} onClose={handleClose} onConfirm={handleCancel} />
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
