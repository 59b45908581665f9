import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t, translate, type TextKey } from '@/core/translations';
import {
  Button,
  Field,
  FlowAbandonmentConfirmationModal,
  HelperText,
  SelectButton,
  useFlowAbandonmentConfirmationModal,
  useLock,
  type FieldProps,
} from '@/design-system';

import type { BeneficiaryBankInfo } from '../bankAccount';
import { BankDataConfirmationModal } from './BankDataConfirmationModal';
import { useBankList } from './useBankList';

type Values = Omit<BeneficiaryBankInfo, 'name'> & { name?: BeneficiaryBankInfo['name'] };

export interface BankFormProps {
  /** The account on file; read once. */
  bankInfo?: BeneficiaryBankInfo;
  bankFormIsLoading: boolean;
  handleCancelEditForm: () => void;
  /** Called with what the member has confirmed. The form stays: whoever saves it closes it after a good answer. */
  handleFormSubmit: (account: BeneficiaryBankInfo) => void;
}

const upTo = (max: number, message: TextKey) => ({ required: message, maxLength: { value: max, message } });
const rules = {
  name: { required: 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.COMMON.FIELD_REQUIRED' satisfies TextKey },
  agency: upTo(5, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.BANK.INVALID_AGENCY'),
  account: upTo(12, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.BANK.INVALID_ACCOUNT'),
};

const NumberField = (props: FieldProps) => (
  <View style={styles.half}>
    <Field mask="numbers" keyboardType="number-pad" autoComplete="off" disableClear {...props} />
  </View>
);

const CheckDigitField = (props: FieldProps) => (
  <NumberField
    mask="checkDigit"
    keyboardType="numbers-and-punctuation"
    label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.DIGIT')}
    maxLength={2}
    {...props}
  />
);

export function BankForm({ bankInfo, bankFormIsLoading, handleCancelEditForm, handleFormSubmit }: BankFormProps) {
  const form = useForm<Values>({
    defaultValues: bankInfo ?? { agency: '', agencyDigit: '', account: '', digitAccount: '' },
  });
  const { isDirty, errors } = form.formState;
  const abandonment = useFlowAbandonmentConfirmationModal();
  const area = useRef<View>(null);
  useLock(area, bankFormIsLoading);
  const [toConfirm, setToConfirm] = useState<BeneficiaryBankInfo>();

  const digit = t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.DIGIT');
  const agency = t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.AGENCY');
  const account = t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.ACCOUNT');
  return (
    <FormProvider {...form}>
      <View ref={area} style={[styles.form, bankFormIsLoading && styles.locked]}>
        <View>
          <SelectButton
            control={form.control}
            name="name"
            rules={rules.name}
            error={Boolean(errors.name)}
            placeholder={t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.NAME')}
            searchPlaceholder={t('REGISTRATION_DATA_MY_PROFILE.FORM.BANK.SELECT_PLACEHOLDER')}
            {...useBankList()}
          />
          <HelperText error={Boolean(errors.name)} field={t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.NAME')}>
            {translate(errors.name?.message ?? '')}
          </HelperText>
        </View>
        <View style={styles.row}>
          <NumberField name="agency" next="agencyDigit" label={agency} maxLength={5} rules={rules.agency} />
          <CheckDigitField name="agencyDigit" next="account" aria-label={`${agency}: ${digit}`} />
        </View>
        <View style={styles.row}>
          <NumberField name="account" next="digitAccount" label={account} maxLength={12} rules={rules.account} />
          <CheckDigitField name="digitAccount" aria-label={`${account}: ${digit}`} />
        </View>
        <View style={styles.buttons}>
          <Button
            mode="outlined"
            disabled={bankFormIsLoading}
            onPress={isDirty ? abandonment.handleOpenConfirmation : handleCancelEditForm}
          >
            {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.CANCEL')}
          </Button>
          <Button
            mode="contained"
            loading={bankFormIsLoading}
            onPress={() =>
              void form.handleSubmit((values) => {
                Keyboard.dismiss();
                setToConfirm(values as BeneficiaryBankInfo);
              })()
            }
          >
            {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.SAVE')}
          </Button>
        </View>
      </View>
      <FlowAbandonmentConfirmationModal
        visible={abandonment.visible}
        onClose={abandonment.handleClose}
        onConfirm={handleCancelEditForm}
      />
      {toConfirm && (
        <BankDataConfirmationModal
          bankData={toConfirm}
          onClose={() => setToConfirm(undefined)}
          onConfirm={() => handleFormSubmit(toConfirm)}
        />
      )}
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  locked: { pointerEvents: 'none' },
  // With large letters the digit moves below its number.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  half: { flexGrow: 1, flexBasis: 112 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
