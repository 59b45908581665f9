import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t, translate, type TextKey } from '@/core/translations';
import {
  Button,
  Field,
  FlowAbandonmentConfirmationModal,
  HelperText,
  keptText,
  SelectButton,
  SendingArea,
  useFlowAbandonmentConfirmationModal,
  type FieldProps,
} from '@/design-system';

import type { BeneficiaryBankInfo } from '../bankAccount';
import { splitNumber } from '../splitNumber';
import { BankDataConfirmationModal } from './BankDataConfirmationModal';
import { useBankList } from './useBankList';

type Values = Omit<BeneficiaryBankInfo, 'name'> & { name?: BeneficiaryBankInfo['name'] };

export interface BankFormProps {
  /** The account on file. What the member has typed outlives a change of it. */
  bankInfo?: BeneficiaryBankInfo;
  bankFormIsLoading: boolean;
  handleCancelEditForm: () => void;
  /** Called with what the member has confirmed. The form stays: whoever saves it closes it after a good answer. */
  handleFormSubmit: (account: BeneficiaryBankInfo) => void;
}

const noAccount: Values = { agency: '', agencyDigit: '', account: '', digitAccount: '' };
/** What is on file, as the fields show it. */
const valuesOf = (account?: BeneficiaryBankInfo): Values =>
  account
    ? {
        name: account.name,
        agency: keptText(account.agency, 'numbers'),
        agencyDigit: keptText(account.agencyDigit, 'checkDigit'),
        account: keptText(account.account, 'numbers'),
        digitAccount: keptText(account.digitAccount, 'checkDigit'),
      }
    : noAccount;

const upTo = (value: number, message: TextKey) => ({ maxLength: { value, message } });
const needed = (max: number, message: TextKey) => ({ required: message, ...upTo(max, message) });
const rules = {
  name: { required: 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.COMMON.FIELD_REQUIRED' satisfies TextKey },
  agency: needed(5, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.BANK.INVALID_AGENCY'),
  account: needed(12, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.BANK.INVALID_ACCOUNT'),
  digit: upTo(2, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.BANK.INVALID_DIGIT'),
};

const DigitsField = (props: FieldProps) => (
  <View style={styles.half}>
    <Field mask="numbers" keyboardType="number-pad" autoComplete="off" disableClear {...props} />
  </View>
);

interface NumberProps {
  name: 'agency' | 'account';
  digitName: 'agencyDigit' | 'digitAccount';
  label: string;
  next?: string;
}

/** An agency or an account, and beside it the digit, which many type or paste behind a dash. */
function NumberWithDigit({ name, digitName, label, next }: NumberProps) {
  const { setValue, setFocus, formState } = useFormContext<Values>();
  const options = { shouldDirty: true, shouldValidate: formState.isSubmitted };
  const digitLabel = t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.DIGIT');
  const change = (typed: string) => {
    const { number, digit } = splitNumber(typed);
    setValue(name, keptText(number, 'numbers'), options);
    if (digit === undefined) return;
    setValue(digitName, digit, options);
    if (!digit) setFocus(digitName);
  };
  return (
    <View style={styles.row}>
      <DigitsField name={name} next={digitName} label={label} rules={rules[name]} onChangeText={change} />
      <DigitsField
        name={digitName}
        next={next}
        mask="checkDigit"
        keyboardType="numbers-and-punctuation"
        label={digitLabel}
        aria-label={`${label}: ${digitLabel}`}
        rules={rules.digit}
      />
    </View>
  );
}

export function BankForm({ bankInfo, bankFormIsLoading, handleCancelEditForm, handleFormSubmit }: BankFormProps) {
  const form = useForm<Values>({ defaultValues: valuesOf(bankInfo) });
  const { isDirty, errors } = form.formState;
  const { reset } = form;
  const shown = useRef(bankInfo);
  useEffect(() => {
    if (isDirty || shown.current === bankInfo) return;
    shown.current = bankInfo;
    reset(valuesOf(bankInfo));
  }, [bankInfo, isDirty, reset]);
  const abandonment = useFlowAbandonmentConfirmationModal();
  const [toConfirm, setToConfirm] = useState<BeneficiaryBankInfo>();

  return (
    <FormProvider {...form}>
      <SendingArea isSending={bankFormIsLoading} style={styles.form}>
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
        <NumberWithDigit
          name="agency"
          digitName="agencyDigit"
          next="account"
          label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.AGENCY')}
        />
        <NumberWithDigit
          name="account"
          digitName="digitAccount"
          label={t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.ACCOUNT')}
        />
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
      </SendingArea>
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
  // With large letters the digit moves below its number.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  half: { flexGrow: 1, flexBasis: 112 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
