import { useEffect, useState } from 'react';
import { useFormState, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import {
  Button,
  Checkbox,
  ControlledRadioButtonText,
  ControlledTextField,
  HelperText,
  Modal,
  SelectButton,
  Text,
  WarningAlert,
} from '@/design-system';

import { currentReceipt, useRequestOperations } from '../store';
import { centsOf } from './amounts';
import { useCities, useStates } from './catalogues';
import { Fault, required } from '../../kit/Fault';
import { emptyInvoice, fiscalNoteEnum, type InvoiceForm } from './records';

export function useInvoiceSection() {
  const { now, enter } = useRequestOperations();
  const form = useForm<InvoiceForm>({ defaultValues: currentReceipt(now()).entries.invoice });
  useEffect(
    () => form.subscribe({ formState: { values: true }, callback: ({ values }) => enter({ invoice: values }) }),
    [form, enter],
  );
  return {
    form,
    /** The fields of the other kind mean nothing any more. */
    changeKind: (invoiceType: InvoiceForm['invoiceType']) => {
      form.reset({ ...emptyInvoice, invoiceType });
      enter({ invoice: form.getValues() });
    },
    submit: () => form.trigger(),
  };
}

type Section = ReturnType<typeof useInvoiceSection>;

/** The fiscal document with its amount. */
export function InvoiceSection({ section }: { section: Section }) {
  const { control } = section.form;
  const kind = useWatch({ control, name: 'invoiceType' });
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  return (
    <View style={styles.fields}>
      <WarningAlert
        type="info"
        noMarginTop
        description={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT.TEXT')}
        button={{
          label: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT.BUTTON'),
          icon: 'arrow-right-filled',
          onPress: () => setIsExplained(true),
        }}
      />
      <ControlledRadioButtonText
        control={control}
        name="invoiceType"
        label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.TYPE_PROVIDER_FISCAL_NOTE')}
        options={[
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.YES'), value: fiscalNoteEnum.YES },
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.NO'), value: fiscalNoteEnum.NO },
        ]}
        onChange={(value) => {
          if (value !== kind) section.changeKind(value as InvoiceForm['invoiceType']);
        }}
      />
      <View>
        <ControlledTextField
          control={control}
          name="invoiceNumber"
          rules={{ required: 'REIMBURSEMENT.VALIDATIONS.COMMON.ALERT_NUM_DOC_FISCAL' }}
          mask="numbers"
          keyboardType="number-pad"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.NUMBER_FISCAL_DOCUMENT_LABEL')}
        />
        <Fault control={control} name="invoiceNumber" />
        {kind === fiscalNoteEnum.NO && (
          <HelperText alwaysShow>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_NUM_DOC_FISCAL.TEXT')}
          </HelperText>
        )}
      </View>
      <View>
        <ControlledTextField
          control={control}
          name="invoiceAmount"
          rules={{
            validate: (value: unknown) =>
              centsOf(String(value)) > 2 || 'REIMBURSEMENT.VALIDATIONS.COMMON.MIN_TWO_CENTS',
          }}
          mask="currency"
          keyboardType="number-pad"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.FISCAL_DOCUMENT_VALUE_LABEL')}
        />
        <Fault control={control} name="invoiceAmount" />
      </View>
      {kind === fiscalNoteEnum.YES ? <IssueFields section={section} /> : <Awareness section={section} />}
      <Modal
        visible={isExplained}
        title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.TITLE')}
        onDismiss={close}
        footer={
          <Button mode="contained" onPress={close}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        }
      >
        <View style={styles.explained}>
          <Text size={16}>
            <Trans i18nKey="REIMBURSEMENT.THERAPY.ATTACHMENTS.HEADER_ALERT" components={{ 1: <Text weight={700} /> }} />
          </Text>
          <Text size={16} weight={700}>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.TOP')}
          </Text>
          <Text size={16}>
            <Text weight={700}>{t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.FIRST_BOLD')}</Text>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.FIRST_TEXT')}
          </Text>
          <Text size={16}>
            <Text weight={700}>{t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.SECOND_BOLD')}</Text>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.SECOND_TEXT')}
          </Text>
        </View>
      </Modal>
    </View>
  );
}

/** What only an electronic fiscal note has. */
function IssueFields({ section: { form } }: { section: Section }) {
  const { control } = form;
  const state = useWatch({ control, name: 'invoiceIssueState' });
  return (
    <>
      <View>
        <ControlledTextField
          control={control}
          name="invoiceDigit"
          rules={required}
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.VERIFIER_CODE_LABEL')}
        />
        <Fault control={control} name="invoiceDigit" />
      </View>
      <View>
        <SelectButton
          control={control}
          name="invoiceIssueState"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.STATE_LABEL')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.STATE_SELECT')}
          onChangeProp={() => form.setValue('invoiceIssueCity', null)}
          {...useStates()}
        />
        <Fault control={control} name="invoiceIssueState" />
      </View>
      <View>
        <SelectButton
          control={control}
          name="invoiceIssueCity"
          rules={required}
          disabled={!state}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.CITY_LABEL')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.CITY_SELECT')}
          {...useCities(state?.value)}
        />
        {state && <Fault control={control} name="invoiceIssueCity" />}
      </View>
    </>
  );
}

function Awareness({ section: { form } }: { section: Section }) {
  const { control } = form;
  const { errors } = useFormState({ control });
  const isAware = useWatch({ control, name: 'acceptAware' });
  form.register('acceptAware', required);
  return (
    <Checkbox
      text={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ACCEPT_AWARE')}
      isChecked={isAware}
      error={errors.acceptAware && t('REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED')}
      onPress={() => {
        form.setValue('acceptAware', !isAware);
        form.clearErrors('acceptAware');
      }}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 }, explained: { gap: 16, padding: 16 } });
