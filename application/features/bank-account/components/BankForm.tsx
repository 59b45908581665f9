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
import { isCorrected, splitNumber } from '../splitNumber';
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

/** An agency or an account, and beside it the digit, which many type behind a dash. */
function NumberWithDigit({ name, digitName, label, next }: NumberProps) {
  const { getValues, setValue, setFocus, formState } = useFormContext<Values>();
  const onFile = { ...noAccount, ...formState.defaultValues };
  /** A digit that the member has typed stays; the one on file as long as its number is only corrected. */
  const isTyped = useRef(false);
  const isAnother = useRef(false);
  // Keys may be quicker than the focus, which a dash sends on.
  const isAhead = useRef(false);
  const digitLabel = t('REGISTRATION_DATA_MY_PROFILE.LABELS.BANK.DIGIT');
  const change = (typed: string) => {
    const before = getValues(name);
    const isLate = isAhead.current && typed.startsWith(before);
    const { number, digit } = splitNumber(
      isLate ? `${before}-${getValues(digitName)}${typed.slice(before.length)}` : typed,
    );
    isAhead.current = isLate || digit === '';
    const options = { shouldDirty: true, shouldValidate: formState.isSubmitted };
    const kept = keptText(number, 'numbers');
    setValue(name, kept, options);
    isTyped.current ||= digit !== undefined;
    isAnother.current ||= !isCorrected(before, kept);
    const isOnFile = kept === onFile[name] && getValues('name')?.value === onFile.name?.value;
    if (!isTyped.current && (isOnFile || isAnother.current)) {
      setValue(digitName, isOnFile ? onFile[digitName] : '', options);
    }
    if (digit === undefined) return;
    setValue(digitName, digit, options);
    if (!digit) setFocus(digitName);
  };
  return (
    <View style={styles.row}>
      <DigitsField
        name={name}
        next={digitName}
        label={label}
        rules={rules[name]}
        onChangeText={change}
        onFocus={() => {
          isAhead.current = false;
        }}
      />
      <DigitsField
        name={digitName}
        next={next}
        mask="checkDigit"
        keyboardType="numbers-and-punctuation"
        label={digitLabel}
        aria-label={`${label}: ${digitLabel}`}
        onChangeTextCallback={() => {
          isTyped.current = true;
        }}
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
  /** The numbers on file belong to the bank on file; what the member has typed stays. */
  const followBank = () => {
    const values = form.getValues();
    const onFile = valuesOf(bankInfo);
    const isOnFile = values.name?.value === onFile.name?.value;
    const [before, now] = isOnFile ? [noAccount, onFile] : [onFile, noAccount];
    for (const [number, digit] of [
      ['agency', 'agencyDigit'],
      ['account', 'digitAccount'],
    ] as const) {
      if (values[number] !== before[number]) continue;
      form.setValue(number, now[number], { shouldDirty: true });
      form.setValue(digit, now[digit], { shouldDirty: true });
    }
  };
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
            onChangeProp={followBank}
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
